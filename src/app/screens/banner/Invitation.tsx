import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';

import { buildBriefProfile, selectIsPremium, type ApplicationState } from '@dmrdev/valtry';
import { Back } from '@/app/components/Back';
import { Link } from '@/app/components/Link';
import { PrimaryText } from '@/app/components/text';
import { leftToRight } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { lacksPhoto, openPhotoScreen } from '@/app/modals/main/use-photo-check';
import { NavigationService } from '@/app/navigation/navigation-service';
import { closeWindows } from '@/app/navigation/open-windows';
import { openOffers, openTab } from '@/app/navigation/shortcuts';
import { getBoxShadow, SPACING, STYLES } from '@/app/theme';

import type { Announcement } from './notice';

interface InvitationProps {
  dataInvitation: Announcement;
  onDismiss: () => void;
}

const RECEIVED = { line: 'she_invite_you_to_discuss', link: 'xmpp_description_3_invitation' };
const TEXTS: Readonly<Record<string, typeof RECEIVED | undefined>> = {
  receipted: RECEIVED,
  accepted: { line: 'accepted_your_invitation', link: 'talk_to' },
};

/** Leads to the conversation, or to what the member still needs for it. */
function openConversation(event: Announcement, state: ApplicationState) {
  if (lacksPhoto(state)) return void openPhotoScreen();
  if (!selectIsPremium(state)) return openOffers(state);
  const uuid = event.id_from || 0;
  openTab('Messages');
  NavigationService.navigate('Chat', {
    uuid,
    threadId: event.id_thread || 0,
    guest: event.profile_from && buildBriefProfile(event.profile_from),
    hasNewContactRequestAccept: true,
  });
}

/** Says that an invitation has come or was accepted while the member is here. */
export function Invitation({ dataInvitation, onDismiss }: InvitationProps) {
  const { getDico } = useDictionary();
  const { top } = useSafeAreaInsets();
  const store = useStore<ApplicationState>();
  const texts = TEXTS[dataInvitation.sub_type ?? ''];

  async function follow() {
    onDismiss();
    await closeWindows();
    openConversation(dataInvitation, store.getState());
  }

  return (
    <View
      aria-live="polite"
      style={[styles.panel, { paddingTop: top || SPACING.SPACE_16 }]}
      testID="invitation-popup"
    >
      <Back
        color={STYLES.NEUTRAL_BLUE_400}
        iconName="close"
        onPress={onDismiss}
        size={23}
        style={styles.close}
      />
      <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} size={20} textAlign="center">
        🎉 {leftToRight(dataInvitation.body ?? '')}
      </PrimaryText>
      {texts && (
        <>
          <PrimaryText
            fontFamily={STYLES.FONT_WORKSANS_M}
            lineHeight={16}
            size={14}
            textAlign="center"
          >
            {getDico(texts.line)}
          </PrimaryText>
          <Link
            color={STYLES.GREEN_500}
            font={STYLES.FONT_WORKSANS_SB}
            onPress={follow}
            text={getDico(texts.link)}
            textDecorationLine="underline"
            textStyle={styles.link}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: SPACING.SPACE_8,
    paddingBottom: SPACING.SPACE_24,
    paddingHorizontal: SPACING.SPACE_24,
    borderBottomLeftRadius: SPACING.SPACE_32,
    borderBottomRightRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
    ...getBoxShadow(STYLES.SHADOW_COLOR_2),
  },
  close: { alignSelf: 'flex-end' },
  link: { lineHeight: 16 },
});
