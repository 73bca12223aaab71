import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Back } from '../../Back';
import { BtnDefault, BtnGreen } from '../../button-shells';
import { BtnText, BtnTextWhite, Heading, P } from '../../text';
import { widthPercentageToDP } from '@/app/helpers/screen';
import { SPACING, STYLES } from '@/app/theme';

import { BottomModal } from './BottomModal';

interface BottomInfoModalProps {
  visible: boolean;
  onDismiss: () => void;
  title?: string;
  /** One line each. */
  data: string[];
  onPrimaryPress?: () => void;
  primaryBtnText?: string;
  onSecondaryPress?: () => void;
  secondaryBtnText?: string;
}

/** A sheet that explains something, with up to two buttons. */
export function BottomInfoModal({
  visible,
  onDismiss,
  title,
  data,
  onPrimaryPress,
  primaryBtnText,
  onSecondaryPress,
  secondaryBtnText,
}: BottomInfoModalProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomModal onDismiss={onDismiss} onlyChildren visible={visible}>
      <View style={[styles.sheet, { paddingBottom: bottom || SPACING.SPACE_16 }]}>
        <Back
          color={STYLES.BLACK}
          iconName="close"
          onPress={onDismiss}
          size={widthPercentageToDP(5.5)}
          style={styles.close}
        />
        {Boolean(title) && <Heading textAlign="center">{title}</Heading>}
        {data.map((line, i) => (
          <P key={i}>{line}</P>
        ))}
        <View style={styles.buttons}>
          {onPrimaryPress && primaryBtnText && (
            <BtnGreen onPress={onPrimaryPress}>
              <BtnTextWhite>{primaryBtnText}</BtnTextWhite>
            </BtnGreen>
          )}
          {onSecondaryPress && secondaryBtnText && (
            <BtnDefault onPress={onSecondaryPress}>
              <BtnText>{secondaryBtnText}</BtnText>
            </BtnDefault>
          )}
        </View>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_24,
    borderTopLeftRadius: SPACING.SPACE_32,
    borderTopRightRadius: SPACING.SPACE_32,
    backgroundColor: STYLES.WHITE,
  },
  close: { alignSelf: 'flex-end' },
  buttons: { gap: SPACING.SPACE_16, marginBottom: SPACING.SPACE_32 },
});
