import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { setSuccessSkipModal, type ApplicationState } from '@dmrdev/valtry';
import { IconHeartReact } from '@/app/icons/chat';
import { IconClose } from '@/app/icons/navigation';
import { NavigationService } from '@/app/navigation/navigation-service';
import { STYLES } from '@/app/theme';

import { FlyingIcon } from './FlyingIcon';
import { SuperLike } from './SuperLike';
import { LIKE, SKIP } from './timings';

/** Answers a like, a skip or a super like with a short animation over the whole screen. */
export function SuccessSkipModal() {
  const dispatch = useDispatch();
  const kind = useSelector((state: ApplicationState) => state.successSkipModal.data);

  const close = () => {
    dispatch(setSuccessSkipModal(null));
    NavigationService.setHasModal(false);
  };

  switch (kind) {
    case 'SUCCESS':
      return (
        <FlyingIcon key={kind} onDismiss={close} timing={LIKE}>
          <IconHeartReact />
        </FlyingIcon>
      );
    case 'SKIP':
      return (
        <FlyingIcon key={kind} onDismiss={close} timing={SKIP}>
          <View style={styles.disc}>
            <IconClose height={50} width={50} />
          </View>
        </FlyingIcon>
      );
    case 'SUPER_LIKE':
      return <SuperLike onDismiss={close} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  disc: {
    width: 64,
    height: 64,
    borderRadius: 999,
    borderWidth: 1,
    borderColor: 'rgba(132, 142, 159, 0.09)',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.WHITE,
    boxShadow: '0 2px 4px rgba(63, 69, 74, 0.16)',
  },
});
