import { useEffect } from 'react';

import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconReload } from '@/app/icons/navigation';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { LIGHT_COLORS } from '@/app/theme';

import { FacePage } from './FacePage';
import { BadgedPortrait, Tips } from './parts';

const TIPS = [
  'assure_to_have_the_right_light',
  'assure_to_have_the_whole_face_in_the_frame_without_glasses',
  'assure_to_not_move',
];

interface ResultVerificationProps {
  isSuccess: boolean;
  picture?: string;
  onClose: () => void;
  reCheck: () => void;
}

export function ResultVerification({
  isSuccess,
  picture,
  onClose,
  reCheck,
}: ResultVerificationProps) {
  const { getDico } = useDictionary();
  useEffect(() => {
    void LogService.sendLogAnalyticEvent(
      isSuccess
        ? ANALYTIC_EVENTS.LIVENESS_VERIFICATION_OK
        : ANALYTIC_EVENTS.LIVENESS_VERIFICATION_NOT_OK,
    );
  }, [isSuccess]);

  return (
    <FacePage
      button={
        isSuccess
          ? { text: 'close', onPress: onClose }
          : { text: 're_check', onPress: reCheck, icon: <IconReload color={LIGHT_COLORS.WHITE} /> }
      }
      onClose={onClose}
      picture={<BadgedPortrait isVerified={isSuccess} source={picture} />}
      title={isSuccess ? 'yours_profile_is_verified' : 'your_profile_could_not_be_verified'}
    >
      {isSuccess ? (
        <PrimaryText
          lineHeight={22}
          textAlign="center"
        >{`${getDico('your_verification_is_important')} \u2764\uFE0F`}</PrimaryText>
      ) : (
        <Tips tips={TIPS} />
      )}
    </FacePage>
  );
}
