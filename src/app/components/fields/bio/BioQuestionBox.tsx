import { StyleSheet, View } from 'react-native';

import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconPlus } from '@/app/icons/navigation';
import { LIGHT_COLORS, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { PrimaryText } from '../../text';
import { bioCard, BioText } from './ProfileBioDisplay';

type BioQuestionBoxProps = { onPressEdit: () => void; testID?: string } & (
  | { type: 'summary'; data?: string }
  | { type: 'question'; data?: { question_sentence?: string; content?: string } }
);

const INVITATIONS = {
  question: ['description_edit_74_my_profile', 'description_edit_75_my_profile'],
  summary: ['description_edit_76_my_profile', 'description_edit_77_my_profile'],
};

/** The member's biography or one answered question, with a button to write or to replace it. */
export function BioQuestionBox({ type, data, onPressEdit, testID }: BioQuestionBoxProps) {
  const { getDico } = useDictionary();
  const [prompt, hint] = INVITATIONS[type].map((key) => getDico(key));
  const subject =
    type === 'question' ? data?.question_sentence : getDico('description_edit_82_my_profile');
  const heading = capitalize(data ? subject : prompt);
  return (
    <View style={bioCard} testID={testID}>
      <PrimaryText color={STYLES.NEUTRAL_BLUE_600} size={14} style={styles.heading}>
        {heading}
      </PrimaryText>
      {!data ? (
        <PrimaryText fontStyle="italic">{hint}</PrimaryText>
      ) : type === 'summary' ? (
        <BioText key={data} bio={data} />
      ) : (
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} size={18}>
          {data.content}
        </PrimaryText>
      )}
      <Touchable
        accessibilityLabel={`${getDico(data ? 'modify' : 'add')}: ${heading}`}
        hitSlop={12}
        onPress={onPressEdit}
        style={data ? styles.corner : styles.card}
      >
        <View style={[styles.button, data ? styles.cross : styles.corner]}>
          <IconPlus color={LIGHT_COLORS.WHITE} height={14} width={14} />
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginRight: 12 },
  /** An empty card is pressed anywhere. */
  card: StyleSheet.absoluteFill,
  corner: { position: 'absolute', top: -13, right: -10 },
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: LIGHT_COLORS.GREEN_500,
  },
  cross: { backgroundColor: LIGHT_COLORS.CRIMSON_500, transform: [{ rotate: '45deg' }] },
});
