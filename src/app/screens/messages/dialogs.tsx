import { StyleSheet } from 'react-native';

import {
  CenterInfoModal,
  ConfirmModal,
  Glyph,
  Span,
  TopRoundBottomOptionsModal,
} from '@/app/components';
import { br2nl } from '@/app/helpers';
import { useDictionary } from '@/app/hooks';
import { IconStarSuper, IconTrashFill2 } from '@/app/icons';
import { LIGHT_COLORS, STYLES } from '@/app/theme';

interface DialogProps {
  visible: boolean;
  onDismiss: () => void;
}

const FILTERS = [
  { value: '', label: 'all_messages' },
  { value: 'unread', label: 'unread_messages' },
];

export function FilterSheet({
  filter,
  onChoose,
  ...dialog
}: DialogProps & { filter: string; onChoose: (filter: string) => void }) {
  const { getDico } = useDictionary();
  return (
    <TopRoundBottomOptionsModal
      {...dialog}
      iconPosition="end"
      isBtnCancel={false}
      options={FILTERS.map(({ value, label }) => ({
        label: getDico(label),
        onAction: () => onChoose(value),
        iconComponent: (
          <Glyph
            color={STYLES.GREEN_500}
            name={value === filter ? 'radio-button-on' : 'radio-button-unchecked'}
            size={24}
          />
        ),
      }))}
      optionStyle={styles.option}
      title={getDico('sort_your_messages')}
    />
  );
}

export function SuperInvitationInfo(dialog: DialogProps) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal
      {...dialog}
      btnStyle={styles.gold}
      btnText="got_it"
      btnTextStyle={styles.onGold}
      contentContainerStyle={styles.paragraphs}
      icon={<IconStarSuper height={98} iconOnChatAndInvitation width={150} />}
      title={getDico('description_super_invitation_1_on_tab_chat')}
    >
      {[
        'description_super_invitation_2_on_tab_chat',
        'description_super_invitation_3_on_tab_chat',
      ].map((key) => (
        <Span key={key} textAlign="center">
          {br2nl(getDico(key))}
        </Span>
      ))}
    </CenterInfoModal>
  );
}

export function ConfirmDeletion(dialog: DialogProps & { onSubmit: () => void }) {
  const { getDico } = useDictionary();
  return (
    <ConfirmModal
      {...dialog}
      headIcon={<IconTrashFill2 color={STYLES.CRIMSON_500} />}
      headIconBoxColor={STYLES.CRIMSON_050}
      redConfirm
      submitBtnText={getDico('delete')}
      textHeader={getDico('delete_all_messages')}
      verticalBtn
    >
      <Span textAlign="center">{getDico('delete_all_messages_description')}</Span>
    </ConfirmModal>
  );
}

const styles = StyleSheet.create({
  option: { justifyContent: 'space-between' },
  paragraphs: { gap: 12 },
  gold: { backgroundColor: LIGHT_COLORS.GOLD_400, borderColor: LIGHT_COLORS.GOLD_400 },
  onGold: { color: LIGHT_COLORS.NEUTRAL_BLUE_900 },
});
