import {
  cloneElement,
  createElement,
  useState,
  type ComponentType,
  type ReactElement,
} from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { STYLES } from '@/app/theme';

interface ScrollHandlers {
  onContentSizeChange?: (width: number, height: number) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  scrollEventThrottle?: number;
  showsVerticalScrollIndicator?: boolean;
}

interface ScrollBarProps<ListProps extends object> {
  /** A scrolling list... */
  children?: ReactElement<ScrollHandlers>;
  /** ...or the kind of one, with its props. */
  target?: ComponentType<ListProps>;
  targetProps?: ListProps;
  customWrapStyle?: StyleProp<ViewStyle>;
  displayIndicator?: boolean;
}

const MIN_LENGTH = 24;

/** Shows beside a list how far it is scrolled; the systems' own indicators hide at rest. */
export function CustomScrollBar<ListProps extends object>({
  children,
  target,
  targetProps,
  customWrapStyle,
  displayIndicator = true,
}: ScrollBarProps<ListProps>) {
  const [visible, setVisible] = useState(0);
  const [content, setContent] = useState(0);
  const offset = useSharedValue(0);

  const isLonger = visible > 0 && content > visible + 1;
  const length = isLonger ? Math.max((visible * visible) / content, MIN_LENGTH) : 0;
  const way = isLonger ? (visible - length) / (content - visible) : 0;
  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.min(Math.max(offset.get() * way, 0), visible - length) }],
  }));

  const list = target
    ? (createElement(target, targetProps!) as ReactElement<ScrollHandlers>)
    : children;
  return (
    <View style={[styles.box, customWrapStyle]}>
      {list &&
        cloneElement(list, {
          onContentSizeChange: (width, height) => {
            list.props.onContentSizeChange?.(width, height);
            setContent(height);
          },
          onLayout: (event) => {
            list.props.onLayout?.(event);
            setVisible(event.nativeEvent.layout.height);
          },
          onScroll: (event) => {
            list.props.onScroll?.(event);
            offset.set(event.nativeEvent.contentOffset.y);
          },
          scrollEventThrottle: 16,
          showsVerticalScrollIndicator: false,
        })}
      {displayIndicator && isLonger && (
        <View style={styles.track}>
          <Animated.View style={[styles.bar, { height: length }, position]} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, flexShrink: 1 },
  track: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 4,
    borderRadius: 2,
    pointerEvents: 'none',
    backgroundColor: STYLES.GREEN_050,
  },
  bar: { width: 4, borderRadius: 2, backgroundColor: STYLES.GREEN_300 },
});
