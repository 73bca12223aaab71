import { hex2rgba } from '@/app/helpers/colours';
import { STYLES } from '@/app/theme';

import { box } from './styled';

interface Coloured {
  color?: string;
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const line = { flexDirection: 'row', alignItems: 'center' } as const;
const corner = { position: 'absolute', left: 0, bottom: 0, zIndex: 1 } as const;

// An empty value, 0 included, means the default.

export const HorizontalCentered = box('HorizontalCentered', { alignItems: 'center' });
export const Centered = box('Centered', centred);
export const Row = box<{
  alignItems?: 'center' | 'flex-start' | 'flex-end' | 'stretch' | 'baseline';
  justifyContent?:
    'flex-start' | 'flex-end' | 'center' | 'space-between' | 'space-around' | 'space-evenly';
}>('Row', ({ alignItems, justifyContent }) => ({
  flexDirection: 'row',
  alignItems: alignItems || 'center',
  justifyContent: justifyContent || 'flex-start',
}));
export const RowSpace = box('RowSpace', { ...line, justifyContent: 'space-between' });
export const RowAroundSpace = box('RowAroundSpace', { ...line, justifyContent: 'space-around' });

export const HR = box<Coloured & { top?: number; bottom?: number }>(
  'HR',
  ({ color, top, bottom }) => ({
    width: '100%',
    height: 1,
    marginTop: top || 10,
    marginBottom: bottom || 10,
    backgroundColor: color || STYLES.NEUTRAL_BLUE_200,
  }),
);
export const StyledDivider = box<Coloured>('StyledDivider', ({ color }) => ({
  width: 40,
  height: 1,
  backgroundColor: color || STYLES.NEUTRAL_BLUE_100,
}));

export const IconInBox = box<Coloured & { borderRadius?: number }>(
  'IconInBox',
  ({ color, borderRadius }) => ({
    ...centred,
    width: 64,
    height: 64,
    borderRadius: borderRadius || 16,
    backgroundColor: color || STYLES.GOLD_050,
  }),
);
export const IconInCircleBox = box<Coloured & { size?: number }>(
  'IconInCircleBox',
  ({ color, size }) => ({
    ...centred,
    width: size || 48,
    height: size || 48,
    borderRadius: 1000,
    backgroundColor: color || STYLES.GREEN_050,
  }),
);
export const BoxBorderRadius = box('BoxBorderRadius', {
  padding: 32,
  borderRadius: 16,
  backgroundColor: STYLES.WHITE,
  borderWidth: 1,
  borderColor: STYLES.GREEN_050,
});
export const WhiteCircle = box('WhiteCircle', {
  ...centred,
  width: 70,
  height: 70,
  borderRadius: 35,
  borderWidth: 1,
  borderColor: STYLES.WHITE,
  backgroundColor: hex2rgba(STYLES.WHITE, 0.2),
});

export const AroundMeSlider = box('AroundMeSlider', {
  flexDirection: 'row',
  alignItems: 'flex-start',
  justifyContent: 'space-between',
  minHeight: 70,
  padding: 0,
});
export const CustomMaker = box('CustomMaker', {
  ...centred,
  width: 26,
  height: 24,
  borderRadius: 5,
  marginTop: 0,
  backgroundColor: 'rgb(255,255,255)',
  borderWidth: 1,
  borderColor: 'rgba(0,0,0,0.4)',
});
export const CoverLeftDecorator = box('CoverLeftDecorator', {
  ...corner,
  borderTopWidth: 25,
  borderRightWidth: 0,
  borderBottomWidth: 0,
  borderTopColor: 'transparent',
  borderRightColor: 'transparent',
  borderBottomColor: 'transparent',
  borderLeftColor: '#fff',
  opacity: 0.8,
});
export const CoverRightDecorator = box('CoverRightDecorator', {
  ...corner,
  borderTopWidth: 0,
  borderRightWidth: 0,
  borderBottomWidth: 25,
  borderTopColor: 'transparent',
  borderRightColor: 'transparent',
  borderLeftColor: 'transparent',
  borderBottomColor: '#fff',
  opacity: 0.8,
});
