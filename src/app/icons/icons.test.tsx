/*
 * Checks the whole icon registry through its rendered output rather than its definitions. `draw`
 * mounts an icon by name, and `rootOf` and `paintsOf` reduce the result to the attributes of the
 * root and the list of colours. Two tables compare these for chosen props, and a loop then goes
 * through every drawing of every icon. The remaining tests hold the set of exported names and the
 * separation of gradient ids.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import Svg, { LinearGradient, Path, Stop } from 'react-native-svg';

import { LIGHT_STYLES } from '@/app/theme';

import * as registry from '.';

type Props = Record<string, unknown>;
type Name = keyof typeof registry;
/**
 * The icons have differing prop types, so the cast gives them one loose type that can be indexed
 * by name. `flags` is there only on icons made by `makeVariants`.
 */
const icons = registry as unknown as Record<Name, ComponentType<Props> & { flags?: string[] }>;

/**
 * Each call mounts a new copy, so nothing carries over from one row to the next.
 */
const draw = (name: Name, props: Props = {}) => {
  // The capital matters: JSX would take a lower-case name for a built-in element.
  const Icon = icons[name];
  // The `!` is needed because TypeScript can't tell that `act` runs its callback before the next
  // line.
  let drawn!: ReactTestRenderer;
  // `act` flushes the render before the tree is read, and `void` keeps the callback from returning
  // the assigned value.
  act(() => void (drawn = create(<Icon {...props} />)));
  return drawn.root;
};
const rootOf = (name: Name, props?: Props) => {
  // `findByType` throws unless there is exactly one `Svg`, so this also checks that an icon has a
  // single root.
  const root = draw(name, props).findByType(Svg).props;
  // The engine passes the style as an array with gaps where nothing was given; flattened, it
  // compares as one plain object.
  return { ...root, style: StyleSheet.flatten(root.style) } as Props;
};
/** The style of a drawing that no caller has styled. */
const BARE = { flexShrink: 0 };
/**
 * The order is part of the result: fill and stroke of each path in painting order, then the stops
 * of all gradients. Paints that aren't set stay in as undefined, and a gradient appears as its
 * `url(...)` among the paths.
 */
const paintsOf = (name: Name, props?: Props) => [
  ...draw(name, props)
    .findAllByType(Path)
    .flatMap(({ props: { fill, stroke } }) => [fill, stroke]),
  ...draw(name, props)
    .findAllByType(Stop)
    .map((stop) => stop.props.stopColor),
];

/**
 * The engine looks names up in `STYLES`, so these expectations hold only while that resolves to
 * the light palette in the tests.
 */
const { NEUTRAL_BLUE_900, NEUTRAL_BLUE_300, GREEN_400, GREEN_500, WHITE } = LIGHT_STYLES;

test('every icon that screens may ask for is there, and nothing else', () => {
  // Sorting makes the order irrelevant, but a name missing, added or listed twice fails. Without
  // `trim` the line breaks at both ends of the list would count as empty names.
  expect(Object.keys(registry).sort()).toEqual(NAMES.trim().split(/\s+/).sort());
});

// Each row gives an icon, its props and the root attributes to expect. An `undefined` in the last
// column demands that the attribute is not set, and one among the props must act as if it weren't
// given: `height: undefined` still yields the icon's own 20.
test.each<[Name, Props, Props]>([
  // Sizes: the icon's own, the caller's, an empty one
  ['IconHome', {}, { width: 21, height: 20, viewBox: undefined }],
  ['IconHome', { width: 40 }, { width: 40, height: 20, viewBox: undefined }],
  ['IconAppleSignup', { width: 23, height: undefined }, { width: 23, height: 20 }],
  ['IconSearch', {}, { width: 21, height: 20 }],
  ['IconSearch', { size: 16, width: 30 }, { width: 30, height: 16 }],
  ['IconMan', {}, { width: 21, height: 29 }],
  ['IconManNew', { size: 40, width: 100 }, { width: 40, height: 40 }],
  ['IconBell', { size: 20 }, { width: 20, height: 20, viewBox: '0 0 19 21' }],
  ['IconPhone', { size: 40, width: 9, style: { top: 1 } }, { width: 40, height: 40, style: BARE }],
  ['IconJobMyProfile', { width: 20 }, { width: 14 }],
  ['IconJobMyProfile', { isEditMyProfile: true, width: 0, height: 20 }, { width: 14, height: 20 }],
  ['IconLevelStudy', { isEditCriterial: true, width: 16 }, { width: 20, height: 20 }],
  ['IconBan', { size: 16, fullContent: true, style: { top: 1 } }, { width: 16, style: BARE }],
  ['IconCloseMyProfile', { width: 40 }, { width: 12 }],
  ['EmojiHearts', { width: 40 }, { width: 40, height: 27 }],
  ['IconGmail', {}, { width: 480, height: 480, viewBox: '0 0 48 48' }],
  ['IconMask', {}, { width: '540', height: '721' }],
  ['LogoSelvane', {}, { width: 229, height: 128 }],
  // View boxes
  ['IconBackMyAccount', { viewBox: '0 0 9 9' }, { viewBox: '0 0 18 12' }],
  ['IconTrashFill', { viewBox: '0 0 21 24' }, { viewBox: '0 0 21 24' }],
  ['IconLanguageGlobal', { isEditMyProfile: true }, { width: 12, viewBox: '0 0 12 14' }],
  [
    'IconStarSuperInvitation',
    { isYellowStar: true, style: { width: 80, height: 80, viewBox: '0 2 86 51' } },
    { width: 80, height: 80, viewBox: '0 2 86 51', style: BARE },
  ],
  // The first flag that is set chooses the drawing
  ['IconLockMyProfile', { isSettingPage: true, isLockFilter: true }, { width: 12, height: 14 }],
  ['IconEmailMyAccount', { isSettingPage: '', isLogout: 1 }, { width: 25, height: 24 }],
  ['IconFinishedPauseSub', { iconSaved: true, isLock: true }, { width: 17, height: 17 }],
  ['IconEyeOff', { width: 40, style: { top: 1 } }, { width: 20, style: { ...BARE, top: 1 } }],
  // Labels and test ids reach the drawing; props that it doesn't know don't
  ['IconHome', { accessibilityLabel: 'tab-discovery' }, { accessibilityLabel: 'tab-discovery' }],
  ['IconUser', { accessibilityLabel: 'tab-my-account' }, { accessibilityLabel: 'tab-my-account' }],
  ['IconBell', { testID: 'bell', color: 'red' }, { testID: 'bell', color: undefined }],
])('%s %j has the root %j', (name, props, root) => {
  const drawn = rootOf(name, props);
  // Picks out only the attributes that the row names, so others on the root can differ without
  // failing it. An attribute that is missing reads as undefined.
  expect(Object.fromEntries(Object.keys(root).map((key) => [key, drawn[key]]))).toEqual(root);
});

// The last column follows the order of `paintsOf`. Several rows pass a prop that the icon must
// ignore, such as `color` on an icon that reads `fill`, and expect the default colour.
test.each<[Name, Props, string[]]>([
  ['IconHome', {}, [NEUTRAL_BLUE_900]],
  ['IconHome', { color: '' }, [NEUTRAL_BLUE_900]],
  ['IconHome', { color: 'red' }, ['red']],
  ['IconAppMyProfile', { color: null }, [NEUTRAL_BLUE_300]],
  ['IconHelp', { color: 'red' }, [NEUTRAL_BLUE_900]],
  ['IconHelp', { fill: 'red' }, ['red']],
  ['IconEmailMyAccount', { isSettingPage: true, color: 'red' }, [NEUTRAL_BLUE_900]],
  ['IconLockMyProfile', { color: 'red' }, ['red']],
  ['IconHeart', { color: 'red' }, [WHITE]],
  ['IconHeart', { isFull: true }, [GREEN_500]],
  ['IconBlockWhite', { color: 'red' }, [WHITE]],
  ['IconBlockWhite', { fillColor: 'red' }, ['red']],
  ['IconKeyHole', { bgcolor: '' }, [GREEN_400, 'white']],
  ['IconLockSquare', { backgroundColor: 'red' }, ['red', NEUTRAL_BLUE_300]],
  ['IconStarSuperInvitation', { color: '', secondaryColor: 'red' }, ['#FBDC9E', 'red']],
])('%s %j is drawn in %j', (name, props, colours) => {
  // Drops unset paints and references to gradients, whose stops are still in the list. A `none` is
  // kept, so it would have to appear in the row.
  expect(paintsOf(name, props).filter((paint) => paint && !paint.startsWith('url'))).toEqual(
    colours,
  );
});

test('every drawing paints something, in colours that exist', () => {
  // The engine passes on a name it can't find in the palette, so a misspelt one arrives here as it
  // was written and fails. Hex colours may have 3 or 6 digits, not 8, and a further CSS colour
  // name has to be added before an icon can use it.
  const colour = /^(none|transparent|white|red|orange|#([\da-f]{3}){1,2}|url\(#.+\))$/i;
  for (const name of Object.keys(icons) as Name[]) {
    // An icon with one drawing has no flags and is drawn once, with a prop it doesn't know. For
    // the others, `otherwise` is in the list of flags, so setting it chooses the fallback drawing
    // and each drawing gets its turn.
    for (const flag of icons[name].flags ?? ['otherwise']) {
      const paints = paintsOf(name, { [flag]: true }).filter((paint) => paint !== undefined);
      // Name and flag stand on both sides only so that a failure tells which drawing it was.
      expect([name, flag, paints.filter((paint) => !colour.test(paint))]).toEqual([name, flag, []]);
      // If no path sets a paint the list is empty and this is false, so a drawing that has lost
      // its colours fails as well.
      const visible = paints.some((paint) => paint !== 'none');
      // Its only caller always gives a colour.
      expect([name, flag, visible]).toEqual([name, flag, name !== 'IconGifBox']);
    }
  }
});

// A browser resolves `url(#id)` across the whole page, so two icons with equal ids would share one
// gradient.
test('icons shown together keep their own gradients', () => {
  const { IconBackStar } = registry;
  let drawn!: ReactTestRenderer;
  // Both copies are in one tree, where `useId` must give each its own prefix.
  act(() => {
    drawn = create(
      <>
        <IconBackStar />
        <IconBackStar />
      </>,
    );
  });
  const ids = drawn.root.findAllByType(LinearGradient).map(({ props }) => props.id);
  // The icon has one linear gradient, so two copies make two ids; shared ids would leave 1. Giving
  // the icon another linear gradient changes this number.
  expect(new Set(ids).size).toBe(2);
});

/**
 * A new export needs its name here; spaces, line breaks and order don't matter. The constant may
 * stand below the tests because it is read only inside a test's callback, after the module has
 * finished loading.
 */
const NAMES = `
IconDemandes IconMessages IconManProfile IconWomanProfile IconSearch IconWoman IconMan IconFilter
IconAroundme IconBirthday IconBody IconBurn IconChild IconCountry IconGraduate IconHeight IconMap
IconMarital IconNickname IconPerson IconPhoto IconPin IconReligion IconSmoking IconStatus
IconReset IconCamera IconQuote IconRefused IconSmileBox IconNext IconPrev IconSex Muslim
IconPostCode IconSend NonPremiumRestrictIcon IconManNew IconWomanNew IconWomanHijab IconRocket
IconRocketOulined IconPlayStore TrackingImg IconSearchWhite IconBlockWhite LoadingCheckCodeSms
IconSendEmail IconPhone IconSecurity IconAuthencity IconKeyHole IconVerifyPhoneSuccess
NewIconBirthday IconGlobal IconBalloon IconHumanInvitation IconReferral IconSignupSpecial
IconGoogle IconAppleSignup NewWhiteLogoApp IconGallery IconTrash IconRefresh IconMainPhoto
IconCelebrationList LogoSelvaneByVindara SuccessBlockPhone IconProfileCamera IconSettingProfile
IconPencilProfile IconEditProfile IconCircleQuestionProfile IconBackMyAccount IconEmailMyAccount
IconPhoneMyAccount IconLockMyProfile IconLanguageMyProfile IconDistanceMyProfile
IconBlackListMyProfile IconSupportMyProfile IconServiceClientMyProfile IconAccountMyProfile
IconCguMyProfile IconLogoutMyProfile IconPrivateMyProfile IconLegalNoticeMyProfile IconHelp
IconTune EmojiClap EmojiSmile EmojiHeartEye EmojiLike IconHome IconSave IconEyeMyProfile
IconContactMyProfile IconCakeMyProfile IconOriginMyProfile IconDomicileMyProfile IconJobMyProfile
IconFamilyMyProfile IconChildrenMyProfile IconAppMyProfile IconConvertMyProfile
IconPatiquantMyProfile IconVeilMyProfile IconTallMyProfile IconAlcoholMyProfile IconSmokeMyProfile
IconLocationMyProfile IconMariageMyProfile IconDiscuss IconBan LogoSelvane IconLocation
IconPersonSquare IconInvitationBold IconCheckMyProfile IconShallChildMyProfile
IconReadyMariageMyProfile IconHairinessMyProfile IconEatHalalMyProfile IconSportyMyProfile
IconUserMyProfile IconCircleEditMyNameProfile IconLogoutSquare IconBanSquare IconLevelStudy
IconLanguageGlobal IconPickPhoto IconGif IconMic IconMicFill IconConvert1 IconConvert2 IconHasChildMyProfile
IconAlcoholMyProfileCriterial IconCameraV2 IconPictureV2 IconLockSquare IconSubscription
IconHomeSmall IconLockSubscription IconLogoEditProfile IconCountryFilterMyAccount
IconProfessionSquare IconDeleteServiceClient IconVPN IconCry IconCheckSuspend IconLikeSuspend
IconTextVindara IconTextSelvane IconDeleteAccount IconCry2 IconReport IconEye IconEyeOff
IconPhotoMyProfile IconSpeechPayment IconBlacklistSetting IconServiceClient IconLevelMyStudy
IconRocketSkew IconRocketSkewFill IconChangeEmail IconPilgrimageMyProfile IconUser IconEyeFill
IconEyeOffFill IconPlus IconFacebookSignup IconRocketWithStars IconGmail IconTrashFill
IconDoubleStarsLeft IconDoubleStarsRight IconCard IconCongratulation IconStarLeft IconStarRight
Logo LogoVindaraWithText LogoSelvaneWithText IconHeart IconHandOneFinger IconShield
IconStarSuperInvitation IconStarSuper IconSmallStar IconActiveGeolocation SwipeDownGesture
IconIncognitoMode IconIncognito IconVerification IconTakePhoto IconReload IconUnverification
IconMask IconDelete IconMapFlag IconUnsubFail IconCloseMyProfile IconInfo IconDoubleStars IconStar
IconCircleLegalProduction BgIconWelcomeScreen IconAlert IconMoonStar IconBird
IconRightEditMyProfile IconHalfHeart IconBookEditProfile IconBioEditProfile IconFlyStar
IconWeddingEditProfile IconHasChildParent IconSectEditProfile IconMoonEditProfile
IconReligiousPractice IconPracticeSalat IconFirstDateFantasy IconThinkFamilyNonMarriage
IconWorkAfterMarriage IconPaste IconPeopleInLove IconSearchLove IconLoveChat IconLovePlus
IconLoveMobile IconIncognitoPayment IconEliteProfile IconCheckCircle IconWell IconBad
IconActiveDeactiveAudioCall IconSpeaker IconCongratulationPayment IconEndCall IconBackStar
IconIncognitoStar IconRecallAudio IconMissedCall IconEndedCall IconGem IconAcceptedCall
IconDownSettingPage IconSensitiveContent IconChaperonEmail IconPencil IconEyeSlash
IconPhotoWarning IconPhotoWarning2 IconPhotoShield IconEditPen IconSliderChaperon SwipeUpGesture
IconUserPlus IconChildCriteria IconMoonCriteria IconLinkToService IconProhibit IconPause
IconFinishedPauseSub IconAcceptInvitation IconMessageFill IconTrashFill2 IconGifBox IconBell
IconDoubleArrow IconLimitProfiles IconReportAbuse IconFilterModal IconCommentLock IconLightning
IconLocationProfile IconHomeProfile IconCall IconCallWaiting IconCallBlock IconCallDisconnect
IconCallGuide IconCallPendingGuide IconRecallOneGuide IconRecallSecondGuide OneFinger
IconLogoNoText IconEmail IconLock IconConfirmDeleteBio IconPenEdit IconEyeEdit
IconConfirmDeleteAnswer IconNonPremium EmojiLaugh EmojiPray EmojiHearts IconHeartReact
IconArrowTop IconCheck IconClose IconWarning IconFlag IconGifDeleted IconPinMap IconDarkMode
`;
