import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionButton } from '@/app/components/buttons/ActionButton';
import { Panel, PanelText } from '@/app/components/frames/Panel';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { Face } from '../Face';
import { FreeText } from './FreeText';

const MAX = 500;

const IconTop = () => (
  <View style={styles.top}>
    <Face size={160} />
  </View>
);

export function FeedBackOrUnsub({ onStay, onUnsub }: Record<'onStay' | 'onUnsub', () => void>) {
  const { getDico } = useDictionary();
  return (
    <Panel
      actions={
        <>
          <ActionButton label="no_will_think" onPress={onStay} />
          <ActionButton kind="plainDanger" label="cancel_my_subscription" onPress={onUnsub} />
        </>
      }
      picture={<IconTop />}
      title={getDico('pause_14_subscription')}
    />
  );
}

interface WritingProps {
  onSubmit: (text: string) => void;
}

/** The server keeps a text in its decomposed form, and counts it so: an accent is a sign of its own. */
function useWriting() {
  const [value, onChange] = useState('');
  const kept = value.normalize('NFKD');
  return { field: { value, onChange, length: kept.length }, text: kept.trim() };
}

/** What the member liked; it can't be left out. */
export function FeedBack({ onSubmit }: WritingProps) {
  const { getDico } = useDictionary();
  const { field, text } = useWriting();
  const [error, setError] = useState('');

  function confirm() {
    if (!text) return setError('error_input_is_empty');
    if (text.length > MAX) return setError('characters_max');
    setError('');
    onSubmit(text);
  }

  return (
    <Panel
      actions={<ActionButton label="pay" onPress={confirm} testID="btn-survey-confirm" />}
      picture={<IconTop />}
      title={getDico('pause_15_subscription')}
    >
      <CountedText {...field} error={error} placeholder={getDico('pause_16_subscription')} />
    </Panel>
  );
}

/** The story of a member who has met somebody, if they like to tell it. */
export function FindSomeoneFeedback({ onSubmit }: WritingProps) {
  const { getDico } = useDictionary();
  const { field, text } = useWriting();
  const isTooLong = field.length > MAX;
  return (
    <Panel
      actions={
        <ActionButton
          disabled={isTooLong}
          label="i_continue"
          onPress={() => onSubmit(text)}
          testID="btn-story-continue"
        />
      }
      picture={<Face isHappy />}
      title={getDico('pause_42_subscription')}
    >
      <PrimaryText color={STYLES.NEUTRAL_BLUE_800} size={15} textAlign="center">
        {`${getDico('pause_43_subscription')} `}
        <PrimaryText color={STYLES.NEUTRAL_BLUE_700} fontFamily={STYLES.FONT_WORKSANS_I} size={15}>
          {getDico('pause_44_subscription')}
        </PrimaryText>
      </PrimaryText>
      <CountedText
        {...field}
        error={isTooLong ? 'characters_max' : ''}
        placeholder={getDico('pause_45_subscription')}
      />
    </Panel>
  );
}

type CountedTextProps = ReturnType<typeof useWriting>['field'] & {
  placeholder: string;
  error: string;
};

function CountedText({ length, error, ...field }: CountedTextProps) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.field}>
      <FreeText {...field} height={160} />
      <PanelText
        color={length > MAX ? STYLES.CRIMSON_600 : STYLES.NEUTRAL_BLUE_700}
        size={12}
        textAlign="right"
      >
        {`${length}/${MAX}`}
      </PanelText>
      <View aria-live="polite">
        <PanelText color={STYLES.CRIMSON_600} size={14}>
          {getDico(error, { max: MAX })}
        </PanelText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // With the gaps of the panel, 64.
  top: { marginBottom: SPACING.SPACE_48 },
  field: { gap: SPACING.SPACE_4 },
});
