/*
 * Draws the member's own profile under a fixed header, as one scrolling column that can be pulled
 * to refresh. The profile, the photos and the props for the pull all come from useOwnProfile, so a
 * refresh and what is drawn share one source. Without a uuid in the profile, the column holds
 * MissingProfile alone, still inside the scroll view, so that pulling works there too.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { selectIsWoman, type ApplicationState } from '@dmrdev/valtry';
import { MissingProfile } from '@/app/components/failure/MissingProfile';
import { HeaderMyProfile } from '@/app/components/headers/HeaderMyProfile';
import { NavigationService } from '@/app/navigation/navigation-service';
import type { ScreenProps } from '@/app/navigation/routes';
import { SPACING, STYLES } from '@/app/theme';
import { PullToRefresh } from '@/platform/scroll';

import { SlideProduct } from './extras/SlideProduct';
import { MyProfileHead } from './head/MyProfileHead';
import { ProfileButtons } from './head/ProfileButtons';
import { ProfileSubscription } from './ProfileSubscription';
import { useForwarding } from './use-forwarding';
import { useOwnProfile } from './use-own-profile';

/** The member's own tab. */
export function MyProfile(screen: ScreenProps<'MyAccount'>) {
  const { profile, photos, pull } = useOwnProfile();
  // Only an explicit false counts. While premium is undefined, this alone doesn't bring up the
  // subscription card.
  const lacksPass = useSelector(({ sharedInfo }: ApplicationState) => sharedInfo.premium === false);
  // The selector hook has to stay on the left of &&: on the right it would be skipped for some
  // renders, which breaks the order of hooks.
  const isFreeAccountForWomen = useSelector(selectIsWoman) && profile.isElite === false;
  useForwarding(screen);

  return (
    <View style={styles.page} testID="screen-my-account">
      <HeaderMyProfile />
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh {...pull} />}
        showsVerticalScrollIndicator={false}
      >
        {profile.uuid ? (
          <>
            <MyProfileHead
              onPressIconCamera={() => NavigationService.navigate('BlurPhoto')}
              photos={photos}
              profile={profile}
            />
            <ProfileButtons />
            {(lacksPass || isFreeAccountForWomen) && (
              <ProfileSubscription isFreeAccountForWomen={isFreeAccountForWomen} />
            )}
            <SlideProduct profile={profile} />
          </>
        ) : (
          <MissingProfile />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE },
  content: {
    flexGrow: 1,
    gap: SPACING.SPACE_32,
    paddingTop: SPACING.SPACE_32,
    paddingBottom: SPACING.SPACE_48,
  },
});
