import { LIGHT_COLORS } from '@/app/theme';

import { drawing, makeIcon, makeVariants } from './engine';
import { glyph, tint } from './shapes';

const GREY = tint('NEUTRAL_BLUE_200');

// Rows of the settings menu: a small dark drawing there, a larger one elsewhere

export const IconEmailMyAccount = makeVariants({
  isSettingPage: drawing(14, 10, [glyph('envelope', 'NEUTRAL_BLUE_900')]),
  isLogout: drawing(25, 24, [glyph('envelopeFill', 'BLACK', [2.5, 2, 20, 20])]),
  otherwise: drawing(16, 12, [glyph('envelopeFold', GREY)]),
});
export const IconPhoneMyAccount = makeVariants({
  isLogout: drawing(25, 24, [glyph('phoneBars', 'BLACK', [2.5, 2, 20, 20])]),
  otherwise: drawing(12, 16, [glyph('phone', GREY)]),
});
export const IconLockMyProfile = makeVariants({
  isSettingPage: drawing(12, 14, [glyph('lockDot', 'NEUTRAL_BLUE_900')]),
  isLockFilter: drawing(16, 16, [glyph('lockKeyhole', 'NEUTRAL_BLUE_900', [1, 1, 14, 14])]),
  otherwise: drawing(14, 16, [glyph('lockSlot', GREY)]),
});
export const IconLanguageMyProfile = makeVariants({
  isSettingPage: drawing(12, 12, [glyph('translateSquare', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(24, 24, [glyph('translateTile', 'NEUTRAL_BLUE_200')]),
});
export const IconDistanceMyProfile = makeVariants({
  isSettingPage: drawing(12, 14, [glyph('pinOnBar', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(16, 20, [glyph('pinHole', 'NEUTRAL_BLUE_200')]),
});
export const IconBlackListMyProfile = makeVariants({
  isSettingPage: drawing(14, 14, [glyph('prohibitDown', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(16, 16, [glyph('prohibitBold', GREY)]),
});
export const IconServiceClientMyProfile = makeVariants({
  isSettingPage: drawing(14, 14, [glyph('headsetFill', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(16, 16, [glyph('headset', GREY)]),
});
export const IconAccountMyProfile = makeVariants({
  isSettingPage: drawing(12, 16, [glyph('figureApart', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(14, 16, [glyph('userFill', 'NEUTRAL_BLUE_200')]),
});
export const IconCguMyProfile = makeVariants({
  isSettingPage: drawing(16, 10, [glyph('userLines', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(16, 16, [glyph('figureDisc', 'NEUTRAL_BLUE_200')]),
});
export const IconPrivateMyProfile = makeVariants({
  isSettingPage: drawing(14, 14, [glyph('keyholeDisc', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(18, 17, [glyph('officeShield', 'NEUTRAL_BLUE_200')]),
});
export const IconLegalNoticeMyProfile = makeVariants({
  isSettingPage: drawing(14, 12, [glyph('scalesTilted', 'NEUTRAL_BLUE_900')]),
  otherwise: drawing(21, 16, [glyph('scalesLevel', 'NEUTRAL_BLUE_200')]),
});
export const IconLogoutMyProfile = makeIcon(12, 12, [
  glyph('signOut', tint('NEUTRAL_BLUE_900', 'nullish')),
]);
export const IconDarkMode = makeIcon(51, 51, [
  glyph('contrast', tint('NEUTRAL_BLUE_900', 'absent'), [4, 4, 43, 43]),
]);
export const IconLinkToService = makeIcon(24, 24, [
  glyph('headset', 'NEUTRAL_BLUE_900', [2, 2, 20, 20]),
]);

// Account forms

export const IconLockSubscription = makeIcon(14, 18, [glyph('lock')]);
export const IconChangeEmail = makeIcon(20, 17, [glyph('envelope')]);
export const IconDeleteServiceClient = makeIcon(14, 16, [glyph('trash')]);
export const IconBlacklistSetting = makeIcon(30, 24, [glyph('userLock', LIGHT_COLORS.SEA_200)]);
export const IconCountryFilterMyAccount = makeIcon(25, 24, [glyph('earth', 'GOLD_300')]);
export const IconLogoEditProfile = makeIcon(23, 24, [glyph('slidersStaggered', tint('GOLD_300'))]);

// Suspending and deleting the account

export const IconCry = makeIcon(20, 21, [glyph('faceUnsure', 'GOLD_300')]);
export const IconCry2 = makeIcon(22, 21, [glyph('faceCrying', 'GOLD_300')]);
export const IconLikeSuspend = makeIcon(37, 38, [glyph('thumbsUpFill', 'GOLD_300')]);
export const IconDeleteAccount = makeIcon(21, 24, [glyph('trashFill', tint('GOLD_300'))]);
export const IconPhotoMyProfile = makeIcon(24, 22, [glyph('cameraFill', tint('GOLD_300'))]);
export const IconTrashFill = makeIcon(21, 24, [glyph('trashFill', tint('CRIMSON_500'))], {
  viewBox: 'none',
});
