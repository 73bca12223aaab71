import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { selectIsMan } from '@dmrdev/valtry';
import { AutoPlayCarousel } from '@/app/components/lists/AutoPlayCarousel';
import { PrimaryText } from '@/app/components/text';
import { isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import {
  IconIncognitoPayment,
  IconLoveChat,
  IconLoveMobile,
  IconLovePlus,
  IconPeopleInLove,
  IconSearchLove,
} from '@/app/icons/illustrations/benefits';
import { SPACING, STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';

const SLIDES = [
  { Icon: IconPeopleInLove, text: 'send_invitations_chat_unlimited' },
  { Icon: IconLoveChat, text: 'share_photos_instantly_make_new_connections' },
  { Icon: IconLoveMobile, text: 'enjoy_priority_access_new_profiles_exclusive_filters' },
  { Icon: IconIncognitoPayment, text: 'browse_infinite_profiles_without_limit', forMen: false },
  { Icon: IconSearchLove, text: 'target_precisely_profiles_with_advanced_search' },
  { Icon: IconLovePlus, text: 'use_second_chance_see_profile_again', forMen: true },
];

/** On a small phone some texts take three lines. */
const HEIGHT = isNarrowScreen ? 132 : 116;

/** What a pass gives, one slide after the other. */
export function IntroSubscription() {
  const { getDico } = useDictionary();
  const { width } = useScreenSize();
  const isMan = useSelector(selectIsMan);
  return (
    <View style={styles.block}>
      <AutoPlayCarousel
        activeDotStyle={styles.activeDot}
        autoPlay
        data={SLIDES.filter(({ forMen = isMan }) => forMen === isMan)}
        dot
        dotStyle={styles.dot}
        height={HEIGHT}
        renderItem={({ item: { Icon, text } }) => (
          <View style={styles.slide}>
            <View style={styles.icon}>
              <Icon />
            </View>
            <PrimaryText style={styles.text}>{getDico(text)}</PrimaryText>
          </View>
        )}
        width={width}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: SPACING.SPACE_48 },
  slide: { alignItems: 'center', gap: 22 },
  icon: { height: 36, justifyContent: 'center' },
  text: {
    width: '80%',
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_MI,
  },
  dot: { width: 8, height: 8, borderRadius: 4, borderWidth: 1, borderColor: STYLES.GREEN_200 },
  activeDot: { borderColor: STYLES.SUCCESS_600, backgroundColor: STYLES.SUCCESS_600 },
});
