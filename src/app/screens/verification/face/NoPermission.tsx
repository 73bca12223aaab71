import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { openPermissions, tryWithPermission } from '@/app/helpers/permissions';
import { IconCamera } from '@/app/icons/photos';
import { STYLES } from '@/app/theme';

import { FacePage } from './FacePage';
import { DISC } from './parts';

interface NoPermissionProps {
  onHasPermission: () => void;
  onBack: () => void;
}

export function NoPermission({ onHasPermission, onBack }: NoPermissionProps) {
  const dispatch = useDispatch();
  return (
    <FacePage
      button={{
        text: 'description_liveness_5_screen',
        onPress: () =>
          tryWithPermission('camera', onHasPermission, () => openPermissions(dispatch)),
        testID: 'open-setting-button',
      }}
      onBack={onBack}
      picture={
        <View style={styles.disc}>
          <IconCamera isFullContent />
        </View>
      }
      texts={['description_liveness_2_screen', 'description_liveness_3_screen']}
      title="description_liveness_1_screen"
    />
  );
}

const styles = StyleSheet.create({
  disc: {
    ...DISC,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.NEUTRAL_BLUE_050,
  },
});
