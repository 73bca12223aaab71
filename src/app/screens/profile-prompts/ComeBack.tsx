/*
 * Builds a welcome modal from a reason in the modal's params and from the member's details in the
 * store. getLines turns the reason into an ordered list of texts, and ComeBack deals them out by
 * position: the first is the title, the second the bold news, and the rest are paragraphs below. A
 * new reason therefore needs its texts in that order.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { InfoModalStyle } from '@/app/components/modals/layouts/InfoModalStyle';
import { getPortrait } from '@/app/components/portraits/portraits';
import { PrimaryText } from '@/app/components/text';
import { getAppname } from '@/app/constants/brand';
import { REACTIVATION_TYPE } from '@/app/constants/tables';
import { type GetDico, useDictionary } from '@/app/hooks/use-dictionary';
import { IconDoubleStarsLeft, IconDoubleStarsRight } from '@/app/icons/premium';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { SPACING, STYLES } from '@/app/theme';

/** The greeting, the news, and what follows them. */
function getLines(reason: string, name: string | undefined, getDico: GetDico) {
  // The app's name is passed under both keys, so a dictionary text may use either placeholder.
  const app = { appname: getAppname(), app_name: getAppname() };
  // The fallback keeps the word "undefined" out of the title while no name is known.
  const greeting = `${getDico('welcome_back_with_us')},\n${name ?? ''}!`;
  const reactivated = [greeting, getDico('your_account_reactivated')];
  const wish = getDico('wish_you_nice_meeting');
  // A DELETED account gives four lines, so two paragraphs follow the news; SUSPENDED gives three
  // and leaves one. EXISTED has no greeting: its own first text becomes the title.
  const lines: Record<string, string[]> = {
    [REACTIVATION_TYPE.SUSPENDED]: [...reactivated, wish],
    [REACTIVATION_TYPE.DELETED]: [...reactivated, getDico('reactivate_deleted_account'), wish],
    [REACTIVATION_TYPE.EXISTED]: [
      getDico('account_existed', app),
      getDico('connected_to_existed_account', app),
      wish,
    ],
  };
  // With an unlisted reason the wish moves up to the place of the news, and no paragraphs follow.
  return lines[reason] ?? [greeting, wish];
}

/** Welcomes a member whose account came back into use. */
export function ComeBack({ params, onDismiss }: ModalComponentProps<'comeBack'>) {
  const { getDico } = useDictionary();
  // The thumbnail wins if there is one. Otherwise a portrait stands in, chosen by entity, or by 2
  // in place of the entity when isHijab is set.
  const { name, thumbnail, isHijab, entity } = useSelector(
    (state: ApplicationState) => state.sharedInfo,
  );
  // With || an empty reason counts as SUSPENDED too, not just a missing one.
  const reason = params.comebackFrom || REACTIVATION_TYPE.SUSPENDED;
  // The paragraphs use their own text as React key, so the lines of one reason must differ from
  // each other.
  const [greeting, news, ...more] = getLines(reason, name, getDico);
  return (
    <InfoModalStyle
      btnText="continue"
      headIcon={
        <View style={styles.head}>
          <IconDoubleStarsLeft />
          <Image
            accessibilityLabel=""
            source={thumbnail || getPortrait(isHijab ? 2 : entity, isHijab).source}
            style={styles.portrait}
          />
          <IconDoubleStarsRight style={styles.low} />
        </View>
      }
      onDismiss={onDismiss}
      showAction
      title={greeting}
      titleStyle={styles.greeting}
    >
      <View style={styles.box}>
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} textAlign="center">
          {news}
        </PrimaryText>
        <View style={styles.more}>
          {more.map((line) => (
            <PrimaryText key={line} lineHeight={20} size={14} textAlign="center">
              {line}
            </PrimaryText>
          ))}
        </View>
      </View>
    </InfoModalStyle>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: SPACING.SPACE_4 },
  portrait: { width: 76, height: 76, borderRadius: 38, backgroundColor: STYLES.GREEN_050 },
  low: { alignSelf: 'flex-end' },
  greeting: { fontFamily: STYLES.FONT_WORKSANS_R },
  more: { gap: SPACING.SPACE_16 },
  box: {
    alignSelf: 'stretch',
    gap: SPACING.SPACE_32,
    padding: SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.NEUTRAL_BLUE_100,
  },
});
