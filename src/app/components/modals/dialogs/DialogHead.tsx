/*
 * Holds the two upper parts of a dialog: a bar with a back button, a middle and a right icon, and
 * below it a head with close button, icons, title and description. Both take the same props type,
 * so a dialog can spread its own props into each, and each reads only what it needs. Neither keeps
 * state; their buttons call `onDismiss`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Back } from '../../Back';
import { IconInBox, IconInCircleBox } from '../../containers';
import { DefaultHeader } from '../../headers/DefaultHeader';
import { PrimaryText } from '../../text';
import { widthPercentageToDP } from '@/app/helpers/screen';
import { IconAppMyProfile } from '@/app/icons/brand';
import { IconCircleQuestionProfile } from '@/app/icons/navigation';
import { IconLockMyProfile } from '@/app/icons/settings';
import { SPACING, STYLES } from '@/app/theme';

export interface DialogHeadProps {
  onDismiss: () => void;
  /**
   * Lays the head out as a padded row instead of a column, and changes the default close icon as
   * well as the place of the button.
   */
  fullScreen?: boolean;
  /** Of the bar above the head. */
  iconRightHeader?: ReactNode;
  /**
   * The default icon stands in through `??`, so null brings it back too and doesn't empty the
   * middle; the right icon works the same way.
   */
  middleComponentHeader?: ReactNode;
  /**
   * True when left out: the head shows its close button only to a caller that passes false. The
   * bar's back button doesn't depend on it.
   */
  hideBackBtn?: boolean;
  /**
   * Left out, it follows `fullScreen`: `arrowleft` when that is set, `close` when not.
   * `isNewBackButton` overrules even a given name, by passing none and leaving the icon to `Back`.
   */
  closeIcon?: ComponentProps<typeof Back>['iconName'];
  /** The close button is a back arrow. */
  isNewBackButton?: boolean;
  /**
   * Laid over the corner placement, which applies only when the dialog isn't full screen.
   */
  closeStyle?: StyleProp<ViewStyle>;
  headIcon?: ReactNode;
  headIconStyle?: StyleProp<ViewStyle>;
  /** The head icon stays in place while the body scrolls. */
  isFixedTopHeader?: boolean;
  displayIconInbox?: boolean;
  /**
   * Needs `displayIconInbox` to be seen; a lock is the default. It is independent of `headIcon`,
   * and with both set both are drawn, `headIcon` first.
   */
  iconInBox?: ReactNode;
  heading?: string;
  headingStyle?: StyleProp<TextStyle>;
  subHeading?: string;
  /**
   * Drawn under `subHeading` in the same style. Either can be given alone, as a missing one leaves
   * no gap.
   */
  subHeading2?: string;
  /**
   * Stands after the head and not in it, so it keeps a line of its own even when the head is a
   * row.
   */
  contentDes?: { title: string; style?: StyleProp<TextStyle> };
  /**
   * Read only with `fullScreen`, where it comes after the row's style and can overrule it.
   */
  customStyleWrapContain?: StyleProp<ViewStyle>;
}

/** The bar above everything else. */
export const DialogHeader = ({
  onDismiss,
  iconRightHeader,
  middleComponentHeader,
}: DialogHeadProps) => (
  <DefaultHeader
    left={
      <IconInCircleBox>
        <Back onPress={onDismiss} />
      </IconInCircleBox>
    }
    middle={middleComponentHeader ?? <IconAppMyProfile height={33.3} width={33.3} />}
    right={
      <IconInCircleBox>
        {iconRightHeader ?? <IconCircleQuestionProfile height={20} width={20} />}
      </IconInCircleBox>
    }
  />
);

/** Close button, icon, title and description. */
export const DialogHead = ({
  onDismiss,
  fullScreen,
  hideBackBtn = true,
  closeIcon = fullScreen ? 'arrowleft' : 'close',
  isNewBackButton,
  closeStyle,
  headIcon,
  headIconStyle,
  displayIconInbox,
  iconInBox = <IconLockMyProfile color={STYLES.GOLD_300} height={20} width={18} />,
  heading,
  headingStyle,
  subHeading,
  subHeading2,
  contentDes,
  customStyleWrapContain,
}: DialogHeadProps) => (
  <>
    <View style={[styles.head, fullScreen && [styles.row, customStyleWrapContain]]}>
      {!hideBackBtn && (
        <Back
          color={STYLES.NEUTRAL_BLUE_950}
          iconName={isNewBackButton ? undefined : closeIcon}
          onPress={onDismiss}
          size={widthPercentageToDP(7)}
          style={[!fullScreen && styles.corner, closeStyle]}
        />
      )}
      {headIcon && (
        <View style={[fullScreen ? styles.wideIcon : styles.icon, headIconStyle]}>{headIcon}</View>
      )}
      {displayIconInbox && <IconInBox>{iconInBox}</IconInBox>}
      {heading && (
        <PrimaryText
          accessibilityRole="header"
          color={STYLES.NEUTRAL_BLUE_950}
          size={24}
          style={headingStyle}
          textAlign="center"
        >
          {heading}
        </PrimaryText>
      )}
      {[subHeading, subHeading2].map((text, i) =>
        text ? (
          <PrimaryText
            key={i}
            color={STYLES.NEUTRAL_BLUE_600}
            size={14}
            style={styles.subHeading}
            textAlign="center"
          >
            {text}
          </PrimaryText>
        ) : null,
      )}
    </View>
    {contentDes?.title && (
      <PrimaryText size={18} style={[styles.description, contentDes.style]} textAlign="center">
        {contentDes.title}
      </PrimaryText>
    )}
  </>
);

/**
 * `row` is applied after `head`, so its top padding of 0 replaces the 20. `corner` is absolute and
 * takes no room in the column: the title stays centred whether or not there is a close button. The
 * `zIndex` values keep the head above the content that follows and the button above the head.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingTop: 20, zIndex: 1 },
  row: {
    flexDirection: 'row',
    paddingTop: 0,
    justifyContent: 'center',
    paddingHorizontal: SPACING.SPACE_16,
  },
  corner: { position: 'absolute', top: 15, right: 15, zIndex: 1 },
  icon: { height: 110, justifyContent: 'center' },
  wideIcon: { flex: 1, alignItems: 'center' },
  subHeading: { maxWidth: '85%' },
  description: { marginTop: SPACING.SPACE_16, marginBottom: SPACING.SPACE_32 },
});
