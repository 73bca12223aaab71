import { StyleSheet } from 'react-native';

import { CenterInfoModal, PrimaryText } from '@/app/components';
import { br2nl } from '@/app/helpers';
import { useDictionary } from '@/app/hooks';
import { IconStarSuper } from '@/app/icons';
import { SPACING, STYLES } from '@/app/theme';

const PARAGRAPHS = [
  'description_super_invitation_2_on_tab_chat',
  'description_super_invitation_3_on_tab_chat',
];

export function SuperInvitationInfo(dialog: { visible: boolean; onDismiss: () => void }) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal
      {...dialog}
      btnStyle={styles.button}
      btnText="got_it"
      contentContainerStyle={styles.body}
      icon={<IconStarSuper />}
      title={getDico('description_super_invitation_1_on_tab_chat')}
    >
      {PARAGRAPHS.map((key) => (
        <PrimaryText key={key} lineHeight={22} textAlign="center">
          {br2nl(getDico(key))}
        </PrimaryText>
      ))}
    </CenterInfoModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: SPACING.SPACE_12 },
  button: { borderColor: STYLES.GOLD_500, backgroundColor: STYLES.GOLD_500 },
});
