import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { useSelector, useStore } from 'react-redux';

import {
  displayError,
  LIST_USER,
  ListUserService,
  type ApplicationState,
  type NavigateInfo,
} from '@dmrdev/valtry';
import { Failure } from '@/app/components/failure/Failure';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { usePreventScreenShot } from '@/app/hooks/use-prevent-screen-shot';
import type { ScreenProps } from '@/app/navigation/routes';
import { openOffers } from '@/app/navigation/shortcuts';
import { loadLists } from '@/app/screens/discovery/load-lists';
import { areListsEmpty, haveListsFailed } from '@/app/screens/discovery/recommendations/lists';
import { ProfileView } from '@/app/screens/profile/body/ProfileView';
import type { ProfileViewHandle } from '@/app/screens/profile/body/types';
import { explainFailure, readUuid } from '@/app/screens/profile/queries';
import { STYLES } from '@/app/theme';

import { SearchProfileHeader } from './header/SearchProfileHeader';
import { HeaderStrip } from './HeaderStrip';
import { VISIT_PAYWALL } from './limits';
import { Loading } from './Loading';
import { NotMatch } from './NotMatch';
import { FeedPromoCard } from './promos/FeedPromoCard';
import { Prompts } from './prompts/Prompts';
import { useFirstInvitation } from './prompts/use-first-invitation';
import { useBrowsing } from './use-browsing';
import { useFirstMember } from './use-first-member';
import { useHandOn } from './use-hand-on';
import { useResetListUser } from './use-reset-list-user';
import { useShownMember } from './use-shown-member';
import { useVisit } from './use-visit';

const selectIsSearching = ({ discovery }: ApplicationState) =>
  discovery.isFetching && !discovery.profils.length;

/** One member at a time, through a list of recommendations or the results of a search. */
export function Search(screen: ScreenProps<'Search'>) {
  const { navigation, route } = screen;
  const { guest, isBack, feedPromoType, hideAction } = route.params ?? {};
  const uuid = readUuid(route.params?.uuid);
  const store = useStore<ApplicationState>();
  const view = useRef<ProfileViewHandle>(null);
  const isSearching = useSelector(selectIsSearching);
  const hasFailed = useSelector(haveListsFailed) && !uuid && !isSearching;
  const isNobodyThere = useSelector(areListsEmpty) && !uuid && !isSearching;
  const { getDico } = useDictionary();
  const [noticeReadFor, setNoticeReadFor] = useState<number>();
  const [end, setEnd] = useState<NavigateInfo>();
  const { firstInvited, showFirstInvitation } = useFirstInvitation();

  useVisit(uuid, isBack);
  const { cursor, error, isLoaded, visitsLeft, ...member } = useShownMember({
    uuid,
    guest,
    isBack,
  });
  const { profile, source, isFetchingProfile } = member;

  function openPaywall() {
    view.current?.scrollToTop();
    openOffers(store.getState(), VISIT_PAYWALL);
  }

  // The place in the list, not the member, whom another list may hold as well.
  const onNobodyLeft = () => setEnd(ListUserService.getNavigateInfo());
  const openFilter = () => navigation.navigate('SearchFilter');
  const onSkip = useBrowsing({ navigation, uuid, visitsLeft, openPaywall, onNobodyLeft });
  useFirstMember(screen, { onSame: member.refetchProfile, onNobody: onNobodyLeft });
  useResetListUser();
  usePreventScreenShot(navigation);
  const frame = useHandOn(screen);
  useOnChange(error, () => {
    if (error && !isFetchingProfile) store.dispatch(displayError(explainFailure(error)));
  });

  const isWaiting = !uuid || isSearching || (isBack && isFetchingProfile && !isLoaded);
  const isOutsideSearch =
    source === LIST_USER.SEARCH && guest?.matchCriterias === false && noticeReadFor !== uuid;
  const isEnd = end === cursor;

  return (
    <View ref={frame} style={styles.screen} testID="screen-search">
      <SearchProfileHeader {...screen} />
      {feedPromoType ? (
        <FeedPromoCard isFetching={isFetchingProfile} onSkip={onSkip} type={feedPromoType} />
      ) : hasFailed ? (
        <Failure onRetry={() => loadLists(store)} />
      ) : isWaiting ? (
        <Loading openFilter={isNobodyThere ? openFilter : undefined} />
      ) : (
        <Animated.View style={[styles.member, isBack && fromTheLeft]}>
          <ProfileView
            {...member}
            ref={view}
            fromScreen="search"
            guest={guest}
            hideAction={hideAction}
            invitation={profile?.contactRequest}
            isShowNotMatchProfile={isOutsideSearch || isEnd}
            onSkip={onSkip}
            showFirstInvitation={showFirstInvitation}
            showInvitationInfo
            uuid={uuid}
            visitProfileRemain={visitsLeft}
          />
          {isEnd ? (
            <HeaderStrip
              link={getDico('adjust_your_filters')}
              onDismiss={() => setEnd(undefined)}
              onPressLink={openFilter}
              testID="search-nobody-left"
              text={getDico('no_potential_matches')}
            />
          ) : (
            isOutsideSearch && (
              <NotMatch
                key={uuid}
                onDismiss={() => setNoticeReadFor(uuid)}
                openFilter={openFilter}
              />
            )
          )}
        </Animated.View>
      )}
      <Prompts
        firstInvited={firstInvited}
        isMemberShown={!feedPromoType && !isFetchingProfile}
        openPaywall={openPaywall}
        visitsLeft={visitsLeft}
      />
    </View>
  );
}

const fromTheLeft: CSSAnimationProperties = {
  animationName: { from: { transform: [{ translateX: '-100%' }] } },
  animationDuration: 300,
};

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: STYLES.WHITE },
  member: { flex: 1 },
});
