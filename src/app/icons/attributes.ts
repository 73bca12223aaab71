import { drawing, makeIcon, makeVariants } from './engine';
import { FIXED, OWN_SIZE } from './options';
import { glyph } from './all-outlines';
import { disc, path, rect, tint } from './shapes';

const GREY = tint('NEUTRAL_BLUE_300');
const GOLD = tint('GOLD_300');

// Rows of the profile and of its editors

export const IconOriginMyProfile = makeVariants({
  isEditMyProfile: drawing(12, 14, [glyph('deskGlobe')]),
  isIconEdit: drawing(14, 14, [glyph('earthRing')]),
  otherwise: drawing(23, 19, [glyph('map', GREY)]),
});
export const IconDomicileMyProfile = makeVariants({
  isIconEdit: drawing(16, 20, [
    glyph('houseDoor', tint('NEUTRAL_BLUE_900', 'nullish'), [2, 4, 12, 12]),
  ]),
  isIconEditYou: drawing(12, 16, [glyph('houseDoor', 'NEUTRAL_BLUE_900', [0, 0, 12, 13.3])]),
  otherwise: drawing(18, 21, [glyph('deskGlobe', GREY)]),
});
export const IconHomeProfile = makeIcon(16, 16, [
  glyph('houseDoor', tint('WHITE', 'empty', 'fill'), [1, 1, 14, 14]),
]);
export const IconJobMyProfile = makeVariants({
  isEditMyProfile: drawing(14, 14, [glyph('briefcase')], OWN_SIZE),
  otherwise: drawing(14, 14, [glyph('wrench')], FIXED),
});
export const IconFamilyMyProfile = makeVariants({
  isEditMyProfile: drawing(14, 12, [glyph('heart')]),
  isIconEdit: drawing(14, 14, [glyph('heartRing', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(20, 21, [glyph('family', GREY)]),
});
export const IconChildrenMyProfile = makeVariants({
  isIconBirthday: drawing(14, 14, [glyph('cakeCandle')]),
  isIconEdit: drawing(12, 12, [glyph('pram')]),
  isIconEditFullFace: drawing(14, 14, [glyph('babyFace')]),
  isIconEditOutlineFace: drawing(14, 14, [glyph('babyFaceRing')]),
  otherwise: drawing(13, 21, [glyph('child', GREY)]),
});
export const IconSmokeMyProfile = makeVariants({
  isIconEdit: drawing(14, 12, [glyph('cigarette')]),
  otherwise: drawing(25, 21, [glyph('cigaretteBars', GREY)]),
});
export const IconLocationMyProfile = makeVariants({
  isIconEdit: drawing(12, 14, [glyph('pinPlus')]),
  isIconEditCriterial: drawing(11, 14, [glyph('pinOnBar')]),
  iconProfile: drawing(9, 18, [glyph('ballPin', '#B4CFA0')]),
  otherwise: drawing(15, 21, [glyph('pinHole', GREY)]),
});
export const IconEatHalalMyProfile = makeVariants({
  isEditMyProfile: drawing(14, 14, [glyph('halalDisc')], OWN_SIZE),
  otherwise: drawing(12, 14, [glyph('forkKnife')], OWN_SIZE),
});
export const IconLevelStudy = makeVariants({
  isEditMyProfile: drawing(14, 14, [glyph('studentOutline')], OWN_SIZE),
  isEditCriterial: drawing(20, 20, [glyph('student', undefined, [1.25, 3.5, 13.5, 13.5])], FIXED),
  otherwise: drawing(14, 14, [glyph('student')], OWN_SIZE),
});
export const IconLanguageGlobal = makeVariants({
  isEditMyProfile: drawing(12, 12, [glyph('translateSquare', undefined, [0, 0, 12, 12])], {
    ...OWN_SIZE,
    viewBox: '0 0 12 14',
  }),
  otherwise: drawing(14, 14, [glyph('translate')], OWN_SIZE),
});
export const IconPilgrimageMyProfile = makeVariants({
  iconYou: drawing(14, 16, [glyph('kaaba')], OWN_SIZE),
  otherwise: drawing(10, 14, [glyph('pilgrim')], OWN_SIZE),
});
export const IconContactMyProfile = makeIcon(14, 12, [glyph('contactCard')]);
export const IconConvertMyProfile = makeIcon(16, 12, [glyph('crescentStar')]);
export const IconVeilMyProfile = makeIcon(12, 16, [glyph('hijab')]);
export const IconTallMyProfile = makeIcon(12, 14, [glyph('pencilRuler')]);
export const IconAlcoholMyProfile = makeIcon(10, 14, [glyph('wineGlass')]);
export const IconAlcoholMyProfileCriterial = makeIcon(10, 14, [glyph('wineGlass')]);
export const IconSportyMyProfile = makeIcon(14, 12, [glyph('cyclist')]);
export const IconHalfHeart = makeIcon(14, 12, [glyph('heartHalf')]);
export const IconBookEditProfile = makeVariants({
  isEditMyProfile: drawing(12, 14, [glyph('bulb')], OWN_SIZE),
  otherwise: drawing(12, 14, [glyph('book')], OWN_SIZE),
});
export const IconBioEditProfile = makeIcon(12, 14, [glyph('notepad')]);
export const IconFlyStar = makeIcon(14, 14, [glyph('shootingStar')]);
export const IconWeddingEditProfile = makeIcon(10, 14, [glyph('gemRing')]);
export const IconHasChildParent = makeIcon(16, 12, [glyph('handHeart')]);
export const IconSectEditProfile = makeIcon(14, 14, [glyph('bookStand')]);
export const IconMoonEditProfile = makeIcon(14, 14, [glyph('crescent', 'NEUTRAL_BLUE_900')]);
export const IconReligiousPractice = makeIcon(14, 16, [glyph('prayingHands')]);
export const IconPracticeSalat = makeIcon(16, 14, [glyph('prayerMat', 'NEUTRAL_BLUE_900')]);
export const IconFirstDateFantasy = makeIcon(16, 16, [
  glyph('calendarMoon', undefined, [1, 1, 14, 14]),
]);
export const IconThinkFamilyNonMarriage = makeIcon(14, 14, [glyph('mosque')]);
export const IconWorkAfterMarriage = makeIcon(16, 16, [glyph('starMoon', 'NEUTRAL_BLUE_900')]);
export const IconPinMap = makeIcon(8, 15, [glyph('discPin', tint('NEUTRAL_BLUE_900', 'absent'))]);
export const IconLocationProfile = makeIcon(16, 16, [
  glyph('discPin', tint('WHITE', 'empty', 'fill')),
]);
export const IconSmileBox = makeVariants({
  isHand: drawing(
    24,
    25,
    [glyph('prayingHandsOutline', tint('GREEN_500'), [2, 2.5, 20, 20])],
    FIXED,
  ),
  isIconEdit: drawing(18, 18, [glyph('faceWink')], {
    takes: ['width', 'height'],
    viewBox: '0 0 14 14',
  }),
  isOutline: drawing(24, 24, [glyph('smiley', tint('GREEN_300'), [2, 2, 20, 20])], FIXED),
  otherwise: drawing(
    18,
    18,
    ({ width = 18, height = 18 }) => [
      rect([0, 0, +width, +height], 3, tint('GRENADE_500')),
      disc(9.5, 9.5, 4.5, 'none', { stroke: 'WHITE', strokeWidth: 1 }),
      path('M6.4 9.8Q9.5 11.9 12.6 9.8A3.2 3.2 0 0 1 6.4 9.8z', 'WHITE'),
    ],
    { takes: ['width', 'height', 'accessibilityLabel'], viewBox: 'none' },
  ),
});

// Larger ones

export const IconCakeMyProfile = makeIcon(18, 21, [glyph('cakeCandles', GREY)]);
export const IconPatiquantMyProfile = makeIcon(18, 21, [glyph('bookMoon', GREY)]);
export const IconMariageMyProfile = makeIcon(20, 21, [glyph('weddingRings', GREY)]);
export const IconLocation = makeIcon(15, 18, [glyph('pinRing')]);
export const NewIconBirthday = makeIcon(25.706, 23, [glyph('cakePlate', tint('BLACK'))]);
export const IconShallChildMyProfile = makeIcon(31, 24, [glyph('girlBoy', GOLD)]);
export const IconReadyMariageMyProfile = makeIcon(30, 24, [glyph('luggageCart', GOLD)]);
export const IconHairinessMyProfile = makeIcon(21, 24, [glyph('userHair', GOLD)]);
export const IconUserMyProfile = makeIcon(21, 24, [glyph('userFill', GOLD)]);
export const IconHasChildMyProfile = makeIcon(19, 24, [glyph('baby', GOLD)]);
export const IconLevelMyStudy = makeIcon(30, 22, [glyph('cap', GOLD)]);
