/*
 * Puts together the screen of one member: it reads the route, loads the member, counts the visit
 * and leaves again when there is nobody to show. A guest from the route params fills the view
 * until the query answers. When usePerfectMatches returns something, the screen gets another
 * header and passes those values on to ProfileView; otherwise it shows the default header. Changes
 * made in the view come back through changeProfile into the query's data.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';

import { displayError, report, updateVisit, type Utilisateur } from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';
import { Failure } from '@/app/components/failure/Failure';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { useOnChange, useOnValue } from '@/app/hooks/use-on-change';
import { usePreventScreenShot } from '@/app/hooks/use-prevent-screen-shot';
import { Logo } from '@/app/icons/brand';
import type { ScreenProps } from '@/app/navigation/routes';
import { STYLES } from '@/app/theme';

import { ProfileView } from './body/ProfileView';
import { getExits } from './exits';
import { BenefitInvitation } from './notices/BenefitInvitation';
import { ProfileUnavailableModal } from './notices/ProfileUnavailableModal';
import { PerfectMatchBar } from './perfect-match/PerfectMatchBar';
import { usePerfectMatches } from './perfect-match/use-perfect-matches';
import { explainFailure, isRefusal, readUuid } from './queries';
import { useEndedConnection } from './use-ended-connection';
import { useMemberQueries } from './use-member-queries';
import { useRouteFollowUps } from './use-route-follow-ups';

/** Another member's profile, above the tabs. */
export function Profile(screen: ScreenProps<'Profile'>) {
  const params = screen.route.params ?? {};
  // The default applies only when hideSkip is undefined, so a route has to pass false explicitly
  // to show skipping.
  const { guest, invitation, hideSkip = true } = params;
  const uuid = readUuid(params.uuid);
  const dispatch = useDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const { leave, backToDiscovery } = getExits(screen);
  const matches = usePerfectMatches(screen);
  const source = matches?.source;
  const { loaded, error, setProfile, ...queried } = useMemberQueries(uuid, { source });
  // Undefined means no answer yet, and only then does the guest stand in. An answer of null
  // replaces the guest, so outdated data doesn't stay on screen.
  const profile = loaded === undefined ? guest : loaded;
  // A failure takes over the screen only if there is nothing to show and no new attempt is
  // running; with a guest at hand the view stays.
  const hasFailed = Boolean(error) && !profile && !queried.isFetchingProfile;
  const [firstInvited, setFirstInvited] = useState({ open: false, name: '' });
  // Only the first answer tells whether an invitation has led to somebody who is gone.
  const [isUnavailable, setIsUnavailable] = useState<boolean>();
  // Runs during rendering and settles once, after fetching has ended, so a result that is still
  // being refreshed doesn't decide. Dismissing the modal sets false and not undefined, which is
  // why it doesn't open again.
  if (isUnavailable === undefined && loaded && !queried.isFetchingProfile)
    setIsUnavailable(Boolean(invitation && loaded.invisible));

  const showConnection = useRouteFollowUps(screen, uuid);
  useEndedConnection(uuid, leave);
  usePreventScreenShot(screen.navigation);

  // The visit is counted once for each pair of member and source. If the source changes while the
  // same member is open, the effect runs again. VindaraClient hears of it only when there is a
  // source.
  useEffect(() => {
    if (!uuid) return;
    updateVisit(uuid).catch(report('counting a visit'));
    if (source !== undefined) void VindaraClient.getInstance().updateVisit(uuid, source);
  }, [source, uuid]);

  // The error may also change back to nothing, hence the check. Each failure is explained to the
  // member, but only a refusal leaves the screen.
  useOnChange(error, () => {
    if (!error) return;
    dispatch(displayError(explainFailure(error)));
    if (isRefusal(error)) backToDiscovery();
  });

  // A guest without a uuid is enough to show something; only when both are missing does the screen
  // give up.
  const isNobody = !uuid && !guest;
  useOnValue(isNobody, () => {
    if (!isNobody) return;
    dispatch(displayError('profile_no_longer_active'));
    backToDiscovery();
  });

  function changeProfile(changed: Utilisateur) {
    showConnection();
    setProfile(changed);
  }

  // Spread later, the values of matches win over the queried ones of the same name; without
  // matches, refusing an invitation just leaves the screen. The avatar margin counts the top inset
  // as at least 32: an inset of 47 gives 39, one of 0 gives 24.
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]} testID="screen-profile">
      {matches ? (
        <PerfectMatchBar
          isBlocked={Boolean(guest?.isBlocked || profile?.isBlocked || params.isBlocked)}
          onBack={leave}
          profile={profile}
        />
      ) : (
        <DefaultHeader middle={<Logo />} />
      )}
      {hasFailed ? (
        <Failure onRetry={queried.refetchProfile} />
      ) : (
        <ProfileView
          {...queried}
          {...(matches ?? { refuseInvitationCb: leave })}
          avatarStyle={matches && { marginTop: Math.max(top, 32) - 8 }}
          fromScreen="profile"
          guest={guest}
          hideAction={params.hideAction}
          hideSkip={hideSkip}
          invitation={invitation ?? profile?.contactRequest}
          isBlockedUser={params.isBlocked}
          isHideSentInvitation={params.isHideSentInvitation}
          isPerfectMatch={Boolean(matches)}
          profile={profile}
          setProfile={changeProfile}
          showAnswerInvitation={params.showAnswerInvitation}
          showFirstInvitation={(name) => setFirstInvited({ open: true, name })}
          showInvitationInfo={params.showInvitationInfo}
          uuid={uuid}
        />
      )}
      <BenefitInvitation
        onDismiss={() => setFirstInvited({ ...firstInvited, open: false })}
        username={firstInvited.name}
        visible={firstInvited.open}
      />
      <ProfileUnavailableModal
        onDismiss={() => setIsUnavailable(false)}
        visible={Boolean(isUnavailable)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: STYLES.WHITE } });
