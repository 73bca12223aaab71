/*
 * Lays out a member's profile: a scroll view with the main photo, name bar, content and end
 * buttons, and over it the pinned name, a bottom bar, a notice and the menu. `readMember` and
 * `getPhotoSlots` turn the props into what is shown, and the contact hooks supply the handlers.
 * The scroll position travels in shared values, so the bars follow it without a new render of the
 * body. Heights come back the other way: the notice and the answer bar measure themselves, and the
 * layout adapts to them.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { selectIsMan } from '@dmrdev/valtry';
import { usePull } from '@/app/hooks/use-pull';
import { SPACING, STYLES } from '@/app/theme';
import { PullToRefresh } from '@/platform/scroll';

import { BottomBar } from '../contact/BottomBar';
import { getActionEntries, getBottomBar, getNotice } from '../contact/controls';
import { ProfileActionBar } from '../contact/ProfileActionBar';
import { ProfileNotice } from '../contact/ProfileNotice';
import { useContactActions } from '../contact/use-contact-actions';
import { useFollowUps } from '../contact/use-follow-ups';
import { useHearts } from '../contact/use-hearts';
import { ProfileMenu } from '../menu/ProfileMenu';
import { useMenu } from '../menu/use-menu';
import { AcceptRequestModal } from '../notices/AcceptRequestModal';
import { preloadPhotos, useFreeScreen } from './frames';
import { InfoPlaceHolder } from './InfoPlaceHolder';
import { MainInfo } from './MainInfo';
import { ProfileContent } from './ProfileContent';
import { getPhotoSlots, readMember } from './shown-member';
import { PINNED_SHIFT, PinnedInfoBar, StickyInfoBar } from './StickyInfoBar';
import type { ProfileViewProps } from './types';
import { useProfileScroll } from './use-profile-scroll';

/** The header's round corners lie over this much of the body. */
const OVERLAP = 32;
const NOT_MATCH = 64;
/** Beneath the name this much is free: above the tabs, and on a screen without them. */
const ROOM_ABOVE_TABS = 72;
/**
 * Taken off the covered height before the rest goes to the main photo as `cut`: an answer bar of
 * 170 gives 46 here, but 98 above the tabs, where only 72 is free.
 */
const ROOM = 124;
/**
 * Reserved as scroll padding for the bars that stay in place at the end. The 'sent' bar needs
 * none, since it fades out there.
 */
const ANSWER_BAR_HEIGHT = 170;
const LONGEST_REFRESH = 30_000;

/** One member's whole profile. With the next member everything begins anew, at the top. */
export const ProfileView = (props: ProfileViewProps) => <Body key={props.uuid} {...props} />;

function Body({ ref, ...props }: ProfileViewProps) {
  const { uuid, profile, guest, photos, isFetchingProfile, isPreview, isPerfectMatch } = props;
  const screen = useFreeScreen();
  const { top } = useSafeAreaInsets();
  const isMan = useSelector(selectIsMan);
  const member = readMember(guest, profile, props.isBlockedUser);
  const slots = getPhotoSlots(photos);
  // `isActive` is read from the loaded profile alone, so until that arrives the view counts as
  // read-only, without a menu.
  const isReadOnly = Boolean(props.viewOnly) || !member.isActive;

  const { scroller, onScroll, pinnedFrom, isStickyShared, isEndReached } = useProfileScroll(ref);
  const refresh = usePull(
    Boolean(props.isFetchingProfile),
    () => props.refetchProfile?.(),
    LONGEST_REFRESH,
  );
  const hearts = useHearts(props, member);
  const contact = useContactActions(props);
  const menu = useMenu();
  useFollowUps(props);

  const photoPrivate = profile?.photoPrivate;
  // A preview fetches nothing ahead. `photoPrivate` and the screen are dependencies because both
  // go into the request for each photo.
  useEffect(() => {
    if (photos && !isPreview) preloadPhotos(photos, photoPrivate, screen);
  }, [isPreview, photoPrivate, photos, screen]);

  const bar = getBottomBar(member, isMan, props);
  const notice = isFetchingProfile ? undefined : getNotice(profile);
  const [measured, setMeasured] = useState(0);
  // `measured` keeps its last value after a notice goes, so it may count only while one is shown.
  // Otherwise an empty strip would stay reserved at the bottom.
  const noticeHeight = notice ? measured : 0;
  const barHeight = bar === 'received' || bar === 'answer' ? ANSWER_BAR_HEIGHT : 0;

  // A host that passes no `fromScreen` counts as having tabs.
  const isAboveTabs = props.fromScreen !== 'profile';
  const [answerHeight, setAnswerHeight] = useState(0);
  const covered = bar === 'answer' ? answerHeight : noticeHeight;

  const hasMenu = !isReadOnly && !isPerfectMatch;
  // Both name bars get this same object, so name, age, presence and menu button agree when the
  // pinned one takes over.
  const nameBar = { ...member, onMenuPress: hasMenu ? menu.open : undefined };
  const headerRoom = (isPreview ? 0 : OVERLAP) + (props.isShowNotMatchProfile ? NOT_MATCH : 0);
  // Usually this is 32 for the overlapping header plus 64 for the host's notice, 96 together. A
  // perfect match counts from the safe area instead: an inset of 47 gives 87, and one of 20 gives
  // 72.
  const topOffset = isPerfectMatch ? Math.max(top, 32) + 40 : headerRoom;

  // What follows the scroll view is drawn over it, so the bottom padding has to clear it: a notice
  // of 80 with a 'received' bar makes 80 + 48 + 170 = 298. The name bar's `layout.y` is measured
  // in the scrolled content, like the scroll offset it is compared with: at 600, with a
  // `topOffset` of 32, pinning starts at 568 less `PINNED_SHIFT`. Empty action entries are mapped
  // to themselves, not removed, because ProfileActionBar counts them.
  return (
    <View style={[styles.frame, !isPreview && !isPerfectMatch && styles.overlapped]}>
      <Animated.ScrollView
        ref={scroller}
        contentContainerStyle={{ paddingBottom: noticeHeight + 48 + barHeight }}
        onScroll={onScroll}
        refreshControl={props.refetchProfile && <PullToRefresh {...refresh} />}
        scrollEventThrottle={20}
        tabIndex={0}
        testID="profile-scroll-view"
      >
        {props.headerComponent}
        <MainInfo
          cut={Math.max(covered - (isAboveTabs ? ROOM_ABOVE_TABS : ROOM), 0)}
          hearts={member.isActive && slots[0] ? hearts : undefined}
          imageStyle={props.avatarStyle}
          isPreview={isPreview}
          isWaiting={isFetchingProfile && !member.name}
          name={member.name}
          photo={slots[0] ?? profile?.primaryPhoto ?? guest?.primaryPhoto}
          photoPrivate={photoPrivate}
        />
        <StickyInfoBar
          {...nameBar}
          onLayout={({ nativeEvent: { layout } }) =>
            pinnedFrom.set(layout.y - topOffset - PINNED_SHIFT)
          }
          style={styles.overPhoto}
          testID="profile-name-bar"
        />
        {isFetchingProfile ? (
          <InfoPlaceHolder />
        ) : (
          <ProfileContent
            hearts={hearts}
            isPreview={isPreview}
            member={member}
            photoPrivate={photoPrivate}
            reportable={isReadOnly ? undefined : uuid}
            slots={slots}
          />
        )}
        {!isFetchingProfile && !props.hideAction && (
          <ProfileActionBar
            buttons={getActionEntries(member, isMan, props).map(
              (entry) => entry && contact.buttons[entry],
            )}
            name={member.name}
          />
        )}
      </Animated.ScrollView>
      <PinnedInfoBar {...nameBar} isStickyShared={isStickyShared} topOffset={topOffset} />
      {bar && (
        <BottomBar
          bottomInfoHeight={noticeHeight}
          contact={contact}
          isEndReached={isEndReached}
          kind={bar}
          name={member.name}
          setAnswerHeight={setAnswerHeight}
        />
      )}
      {notice && <ProfileNotice isAboveTabs={isAboveTabs} setHeight={setMeasured} type={notice} />}
      {hasMenu && profile && <ProfileMenu {...menu} member={member} profile={profile} />}
      {bar && <AcceptRequestModal {...contact.acceptModal} />}
    </View>
  );
}

/**
 * `overlapped` pulls the body up by the same 32 that `headerRoom` gives back to the pinned bar.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: STYLES.WHITE },
  overlapped: { marginTop: -OVERLAP },
  overPhoto: { marginTop: -52, marginHorizontal: SPACING.SPACE_24 },
});
