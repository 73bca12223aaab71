/*
 * Builds the icons for the settings menu, the account forms and the pages for suspending or
 * deleting an account. The menu rows are `makeVariants` sets whose drawings differ in outline,
 * size and colour, and the rest are single icons. Each drawing holds one outline from
 * `firstGlyph`, and where no box is given that outline is fitted to the whole canvas and centred,
 * so changing a canvas size rescales the sign too.
 */
import { LIGHT_COLORS } from '@/app/theme';

import { drawing, makeIcon, makeVariants } from './engine';
import { firstGlyph, tint } from './shapes';

/**
 * One tint shared by several rows: without a colour, or with null or an empty one, they show
 * NEUTRAL_BLUE_200. Rows that write that token directly look the same by default but do not follow
 * `color`.
 */
const GREY = tint('NEUTRAL_BLUE_200');

// Rows of the settings menu: a small dark drawing there, a larger one elsewhere

export const IconEmailMyAccount = makeVariants({
  isSettingPage: drawing(14, 10, [firstGlyph('envelope', 'NEUTRAL_BLUE_900')]),
  isLogout: drawing(25, 24, [firstGlyph('envelopeFill', 'BLACK', [2.5, 2, 20, 20])]),
  otherwise: drawing(16, 12, [firstGlyph('envelopeFold', GREY)]),
});
/**
 * This set has no `isSettingPage` drawing, unlike most rows. Its `isLogout` drawing repeats the
 * canvas and box of the email row, 2.5 + 20 + 2.5 = 25 by 2 + 20 + 2 = 24, so the two signs stay
 * aligned side by side.
 */
export const IconPhoneMyAccount = makeVariants({
  isLogout: drawing(25, 24, [firstGlyph('phoneBars', 'BLACK', [2.5, 2, 20, 20])]),
  otherwise: drawing(12, 16, [firstGlyph('phone', GREY)]),
});
/**
 * The filter variant insets its lock by one unit on every side, 1 + 14 + 1 = 16; the other two
 * fill their canvases.
 */
export const IconLockMyProfile = makeVariants({
  isSettingPage: drawing(12, 14, [firstGlyph('lockDot', 'NEUTRAL_BLUE_900')]),
  isLockFilter: drawing(16, 16, [firstGlyph('lockKeyhole', 'NEUTRAL_BLUE_900', [1, 1, 14, 14])]),
  otherwise: drawing(14, 16, [firstGlyph('lockSlot', GREY)]),
});
/**
 * Both drawings name plain tokens, so `color` changes neither; give a drawing a tint if callers
 * must recolour it.
 */
export const IconLanguageMyProfile = makeVariants({
  isSettingPage: drawing(12, 12, [firstGlyph('translateSquare', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(24, 24, [firstGlyph('translateTile', 'NEUTRAL_BLUE_200')]),
});
export const IconDistanceMyProfile = makeVariants({
  isSettingPage: drawing(12, 14, [firstGlyph('pinOnBar', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(16, 20, [firstGlyph('pinHole', 'NEUTRAL_BLUE_200')]),
});
export const IconBlackListMyProfile = makeVariants({
  isSettingPage: drawing(14, 14, [firstGlyph('prohibitDown', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(16, 16, [firstGlyph('prohibitBold', GREY)]),
});
export const IconServiceClientMyProfile = makeVariants({
  isSettingPage: drawing(14, 14, [firstGlyph('headsetFill', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(16, 16, [firstGlyph('headset', GREY)]),
});
export const IconAccountMyProfile = makeVariants({
  isSettingPage: drawing(12, 16, [firstGlyph('figureApart', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(14, 16, [firstGlyph('userFill', 'NEUTRAL_BLUE_200')]),
});
export const IconCguMyProfile = makeVariants({
  isSettingPage: drawing(16, 10, [firstGlyph('userLines', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(16, 16, [firstGlyph('figureDisc', 'NEUTRAL_BLUE_200')]),
});
export const IconPrivateMyProfile = makeVariants({
  isSettingPage: drawing(14, 14, [firstGlyph('keyholeDisc', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(18, 17, [firstGlyph('officeShield', 'NEUTRAL_BLUE_200')]),
});
/**
 * The canvases follow the proportions of the signs, 14 by 12 and 21 by 16, so switching variants
 * also changes the icon's own width and height.
 */
export const IconLegalNoticeMyProfile = makeVariants({
  isSettingPage: drawing(14, 12, [firstGlyph('scalesTilted', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(21, 16, [firstGlyph('scalesLevel', 'NEUTRAL_BLUE_200')]),
});
/**
 * With 'nullish' the default replaces undefined and null, but an empty string given as `color` is
 * kept.
 */
export const IconLogoutMyProfile = makeIcon(12, 12, [
  firstGlyph('signOut', tint('NEUTRAL_BLUE_900', 'nullish')),
]);
export const IconDarkMode = makeIcon(51, 51, [
  firstGlyph('contrast', tint('NEUTRAL_BLUE_900', 'absent'), [4, 4, 43, 43]),
]);
/**
 * The same headset as the larger drawing of `IconServiceClientMyProfile`, here in a fixed colour
 * and inset by two units.
 */
export const IconLinkToService = makeIcon(24, 24, [
  firstGlyph('headset', 'NEUTRAL_BLUE_900', [2, 2, 20, 20]),
]);

// Account forms

export const IconLockSubscription = makeIcon(14, 18, [firstGlyph('lock')]);
/**
 * No paint is given, so the default tint applies and `color` works here, while the same envelope
 * on the settings page has a fixed colour.
 */
export const IconChangeEmail = makeIcon(20, 17, [firstGlyph('envelope')]);
export const IconDeleteServiceClient = makeIcon(14, 16, [firstGlyph('trash')]);
/**
 * This passes the value stored in the light palette, read at load, and not the name of a token, so
 * the colour is the light one whatever the theme.
 */
export const IconBlacklistSetting = makeIcon(30, 24, [
  firstGlyph('userLock', LIGHT_COLORS.SEA_200),
]);
export const IconCountryFilterMyAccount = makeIcon(25, 24, [firstGlyph('earth', 'GOLD_300')]);
export const IconLogoEditProfile = makeIcon(23, 24, [
  firstGlyph('slidersStaggered', tint('GOLD_300')),
]);

// Suspending and deleting the account

export const IconCry = makeIcon(20, 21, [firstGlyph('faceUnsure', 'GOLD_300')]);
export const IconCry2 = makeIcon(22, 21, [firstGlyph('faceCrying', 'GOLD_300')]);
export const IconLikeSuspend = makeIcon(37, 38, [firstGlyph('thumbsUpFill', 'GOLD_300')]);
/**
 * Shares its outline and 21 by 24 canvas with `IconTrashFill`; they differ in the default colour
 * and in the view box setting.
 */
export const IconDeleteAccount = makeIcon(21, 24, [firstGlyph('trashFill', tint('GOLD_300'))]);
export const IconPhotoMyProfile = makeIcon(24, 22, [firstGlyph('cameraFill', tint('GOLD_300'))]);
export const IconTrashFill = makeIcon(21, 24, [firstGlyph('trashFill', tint('CRIMSON_500'))], {
  viewBox: 'none',
});
