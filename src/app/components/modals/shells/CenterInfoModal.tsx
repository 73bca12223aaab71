import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Back } from '../../Back';
import { STYLES } from '@/app/theme';

import { InfoModalStyle, type InfoModalStyleProps } from '../layouts/InfoModalStyle';
import { CenterModal } from './CenterModal';

interface CenterInfoModalProps extends Omit<
  InfoModalStyleProps,
  'btnDisabled' | 'hasOwnScroll' | 'headIcon'
> {
  visible: boolean;
  icon?: InfoModalStyleProps['headIcon'];
  disabled?: boolean;
  hiddenIconClose?: boolean;
  closeIconColor?: string;
  propCloseIcon?: Partial<ComponentProps<typeof Back>>;
  /** The content scrolls by itself. */
  listInModal?: boolean;
}

/** A centred notice with one main button. */
export const CenterInfoModal = ({
  visible,
  onDismiss,
  icon,
  disabled,
  btnText = 'i_understand',
  showAction = true,
  hiddenIconClose,
  closeIconColor = STYLES.NEUTRAL_BLUE_400,
  propCloseIcon,
  listInModal,
  ...card
}: CenterInfoModalProps) => (
  <CenterModal listInModal={listInModal} onDismiss={onDismiss} visible={visible}>
    <InfoModalStyle
      {...card}
      btnDisabled={disabled}
      btnText={btnText}
      hasOwnScroll={listInModal}
      headIcon={
        <>
          {!hiddenIconClose && (
            <Back
              color={closeIconColor}
              iconName="close"
              onPress={onDismiss}
              size={20}
              style={styles.close}
              {...propCloseIcon}
            />
          )}
          {icon}
        </>
      }
      onDismiss={onDismiss}
      showAction={showAction}
    />
  </CenterModal>
);

const styles = StyleSheet.create({ close: { alignSelf: 'flex-end' } });
