/*
 * Gives each topic of a profile fact its icon, as a finished element that can be placed straight
 * into a row. The elements are created once, when the module loads, and the same ones are handed
 * out on every lookup.
 */
import type { ReactNode } from 'react';

import * as icons from '@/app/icons/attributes';
import { STYLES } from '@/app/theme';

import type { Line } from './facts';

/**
 * Spread first into each icon, so a prop written after it would win. The icon of origin takes the
 * same colour again as its fill.
 */
const look = { width: 20, height: 20, color: STYLES.SAPPHIRE_600 };

/**
 * The Record type makes the compiler demand an entry for a newly added topic. Several topics share
 * one component and differ only by a flag, as age, children and wish do.
 */
export const TOPIC_ICONS: Record<Line['topic'], ReactNode> = {
  age: <icons.IconChildrenMyProfile {...look} isIconBirthday />,
  city: <icons.IconLocationMyProfile {...look} iconProfile />,
  origin: <icons.IconHomeProfile {...look} fill={look.color} />,
  languages: <icons.IconLanguageGlobal {...look} isEditMyProfile />,
  tall: <icons.IconTallMyProfile {...look} />,
  marital: <icons.IconHalfHeart {...look} />,
  children: <icons.IconChildrenMyProfile {...look} isIconEditFullFace />,
  halal: <icons.IconEatHalalMyProfile {...look} isEditMyProfile />,
  alcohol: <icons.IconAlcoholMyProfile {...look} />,
  smoke: <icons.IconSmokeMyProfile {...look} isIconEdit />,
  conversion: <icons.IconThinkFamilyNonMarriage {...look} />,
  degree: <icons.IconLevelStudy {...look} />,
  profession: <icons.IconJobMyProfile {...look} isEditMyProfile />,
  wedding: <icons.IconWeddingEditProfile {...look} />,
  wish: <icons.IconChildrenMyProfile {...look} isIconEdit />,
  faith: <icons.IconThinkFamilyNonMarriage {...look} />,
  household: <icons.IconFirstDateFantasy {...look} />,
};
