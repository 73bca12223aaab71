import { StyleSheet, View } from 'react-native';

import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { Heading, PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { FacebookButtonSignin, GoogleButtonSignin } from '@/app/screens/login/social/buttons';
import type { SocialService } from '@/app/screens/login/social/providers';
import { Benefits } from '@/app/screens/verification/Benefits';
import { SPACING, STYLES } from '@/app/theme';
import { canHaveServices } from '@/platform/service-link/address';

const NEEDS_PHONE_APP =
  'you_can_download_our_mobile_application_from_the_app_store_or_google_play_store';

function Intro({ title = 'verify_your_account', text = 'des_verify_your_account' }) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.intro}>
      <PrimaryText accessibilityRole="header" style={styles.title}>
        {getDico(title)}
      </PrimaryText>
      <PrimaryText color={STYLES.NEUTRAL_BLUE_700} lineHeight={22} textAlign="center">
        {getDico(text)}
      </PrimaryText>
    </View>
  );
}

export function AskEmailVerification({ onAccept }: { onAccept: () => void }) {
  const { getDico } = useDictionary();
  return (
    <>
      <Intro />
      <Heading>{getDico('why_need_verify')}</Heading>
      <Benefits />
      <CardButton onPress={onAccept} style={styles.button} text="verify" />
    </>
  );
}

export function Validation({ onChoose }: { onChoose: (service: SocialService) => void }) {
  const button = {
    isVerify: true,
    customStyle: styles.provider,
    onClickButton: (_isBusy: boolean, service: SocialService | '') => service && onChoose(service),
  };
  if (!canHaveServices) return <Intro text={NEEDS_PHONE_APP} />;
  return (
    <>
      <Intro />
      <GoogleButtonSignin {...button} />
      <FacebookButtonSignin {...button} />
    </>
  );
}

interface SuccessProps {
  service: SocialService;
  onContinue: () => void;
}

export function Success({ service, onContinue }: SuccessProps) {
  const { getDico } = useDictionary();
  const name = service === 'facebook' ? 'Facebook' : 'Gmail';
  return (
    <>
      <Intro text={getDico('now_can_login', { name })} title="account_verified_success" />
      <CardButton onPress={onContinue} text="continue" />
    </>
  );
}

const styles = StyleSheet.create({
  intro: { gap: SPACING.SPACE_8, marginVertical: SPACING.SPACE_16 },
  title: { fontSize: 24, textAlign: 'center', fontFamily: STYLES.FONT_RECIFEDISPLAY_SB },
  button: { marginTop: SPACING.SPACE_16 },
  provider: { borderColor: STYLES.SEA_100 },
});
