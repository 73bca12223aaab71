/*
 * Draws a member's portrait as SVG text: an avatar from the library in front of a simple
 * landscape. Two dice decide everything. The one seeded with the member's id chooses what stays
 * the same in all their photos, such as skin, hair and glasses; the one seeded with the photo's id
 * chooses clothes, expression and scenery. `compose` goes on with the photo's dice, and its result
 * gets its size only from the caller.
 */
import type { Member, Photo } from '../world/member';
import { PORTRAIT } from '../world/photos';
import { Dice } from '../seed/random';

/**
 * A repeated colour takes a larger share of its list: 'edb98a' fills two of these seven places.
 */
const SKINS = ['ffdbb4', 'edb98a', 'edb98a', 'd08b5b', 'd08b5b', 'ae5d29', '614335'];
const DARK_SKINS = ['ae5d29', '614335', '614335'];
const LIGHT_SKINS = ['ffdbb4', 'ffdbb4', 'edb98a'];
const HAIR = ['2c1b18', '2c1b18', '4a312c', '724133', 'a55728'];
const CALM = ['3e6b73', '7d5a6b', '41557b', '6b7f59', '8a6d4f', '52627a', '9c6b5a'];
const SCARVES = ['d9c5b2', '7f9c96', '8e6f7e', 'c9ada7', '3d405b', 'e0b1a0', '5b7f95'];
/** Soft backgrounds: sky, then ground. */
const SCENES = [
  ['dfe9ec', 'b7ccd1'],
  ['f1e6da', 'd8c3ab'],
  ['e6eadf', 'bccbb0'],
  ['e9e3ee', 'c6b9d2'],
  ['f3e3df', 'dcb8af'],
  ['dde6f2', 'aebfd8'],
  ['efe9d8', 'd3c59d'],
];

/**
 * The drawing of one of a member's photos: the same face each time, with other clothes and another
 * place. The avatar library is loaded on first use, because most tests never ask for a picture.
 */
export async function drawPortrait(member: Member, photo: Photo): Promise<string> {
  const { createAvatar } = await import('@dicebear/core');
  const { avataaars } = await import('@dicebear/collection');
  const face = new Dice(member.uuid);
  const moment = new Dice(photo.id);
  const isWoman = member.entity === 2;
  // An unanswered veil question becomes NaN, which is not above 0, so no hijab is drawn.
  const isVeiled = isWoman && Number(member.me.veil) > 0;
  const isBearded = !isWoman && face.chance(0.7);
  const skins =
    member.looks === 'dark' ? DARK_SKINS : member.looks === 'light' ? LIGHT_SKINS : SKINS;
  // Lists of one leave the library nothing to choose, and probabilities of 100 or 0 settle whether
  // a part appears. The dice alone therefore decide these options.
  const avatar = createAvatar(avataaars, {
    seed: String(member.uuid),
    skinColor: [face.pick(skins)],
    hairColor: [face.pick(HAIR)],
    facialHairColor: [HAIR[0]],
    hatColor: [moment.pick(SCARVES)],
    top: [face.pick(isVeiled ? VEILED : isWoman ? WOMEN : MEN)],
    topProbability: 100,
    facialHair: [face.pick(BEARDS)],
    facialHairProbability: isBearded ? 100 : 0,
    accessories: [face.pick(GLASSES)],
    accessoriesProbability: face.chance(0.22) ? 100 : 0,
    accessoriesColor: ['262e33'],
    clothing: [moment.pick(isWoman ? WOMENS_CLOTHES : MENS_CLOTHES)],
    clothesColor: [moment.pick(CALM)],
    eyes: [moment.pick(EYES)],
    eyebrows: [face.pick(BROWS)],
    mouth: [moment.pick(MOUTHS)],
  }).toString();
  return compose(avatar, moment);
}

/**
 * These lists stand below `drawPortrait`, which reads them only when called, after the module has
 * loaded.
 */
const BEARDS = ['beardLight', 'beardMedium', 'beardMedium', 'beardMajestic'] as const;
const GLASSES = ['prescription02', 'round'] as const;
const EYES = ['default', 'default', 'happy'] as const;
const BROWS = ['default', 'defaultNatural'] as const;
const MOUTHS = ['smile', 'smile', 'twinkle'] as const;
const VEILED = ['hijab'] as const;
const WOMEN = [
  'straight01',
  'straight02',
  'curvy',
  'bob',
  'bun',
  'straightAndStrand',
  'curly',
] as const;
const MEN = ['shortFlat', 'shortRound', 'shortWaved', 'shortCurly', 'theCaesar', 'sides'] as const;
const WOMENS_CLOTHES = ['blazerAndShirt', 'blazerAndSweater', 'collarAndSweater'] as const;
/**
 * Men share the women's three outfits and have two more.
 */
const MENS_CLOTHES = [...WOMENS_CLOTHES, 'shirtCrewNeck', 'hoodie'] as const;

/**
 * Puts the layers together from back to front: sky, sun, hill, then the person, since SVG paints
 * later elements over earlier ones.
 */
function compose(avatar: string, moment: Dice): string {
  const { width, height } = PORTRAIT;
  const [sky, ground] = moment.pick(SCENES);
  // The hill's height at the left edge. With 600, the curve passes y 580 at x 520 and ends at y
  // 540 on the right, then closes along the bottom at 1200.
  const hill = moment.between(560, 760);
  const sun = { x: moment.between(120, 780), y: moment.between(140, 320) };
  // The avatar becomes a nested svg, 900 wide and high and moved down by 300, so it reaches from y
  // 300 to y 1200.
  const body = avatar.replace('<svg ', '<svg x="0" y="300" width="900" height="900" ');
  // The outer tag has no size or view box on purpose of its use in `drawn`, which finds "<svg "
  // and inserts both there; keep the space after the name.
  return `<svg xmlns="http://www.w3.org/2000/svg">
    <defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#${sky}"/>
      <stop offset="1" stop-color="#${ground}"/></linearGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#sky)"/>
    <circle cx="${sun.x}" cy="${sun.y}" r="84" fill="#fff" opacity=".45"/>
    <path d="M0 ${hill} Q 260 ${hill - 140} 520 ${hill - 20} T 900 ${hill - 60} V1200 H0Z"
      fill="#${ground}" opacity=".8"/>
    ${body}
  </svg>`;
}
