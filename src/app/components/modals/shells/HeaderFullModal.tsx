// No screen uses this at the moment.

import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';

import { FullScreenModal, type FullScreenModalProps } from './FullScreenModal';

interface HeaderFullModalProps extends FullScreenModalProps {
  useScrollView?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A page that comes in from the side. */
export const HeaderFullModal = ({
  children,
  animateFrom = 'left',
  useScrollView,
  containerStyle,
  ...page
}: HeaderFullModalProps) => (
  <FullScreenModal animateFrom={animateFrom} {...page}>
    {useScrollView ? (
      <ScrollView contentContainerStyle={containerStyle} tabIndex={0}>
        {children}
      </ScrollView>
    ) : (
      <View style={containerStyle}>{children}</View>
    )}
  </FullScreenModal>
);
