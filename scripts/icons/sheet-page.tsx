/*
 * Draws the chosen icons into numbered sheets, each icon once enlarged on a checkered ground and
 * once at its own size. It starts as soon as it is loaded, so the root element and
 * window.sheetOptions must be there first. The options reach Sheets as props; it lists the
 * drawings, splits them into sheets and lets a ref enlarge each large copy after layout. The class
 * name sheet is what sheets.ts waits for and takes its pictures by.
 */
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import * as icons from '@/app/icons';
import { STYLES } from '@/app/theme';

export interface SheetOptions {
  /** Picks icons by name. */
  pattern: string;
  /** Without names: for somebody who says what each picture shows. */
  blind: boolean;
}

/**
 * The flags name boolean props, each of which gives a different drawing of the icon.
 */
type Icon = ComponentType<Record<string, unknown>> & { flags?: string[] };

/**
 * Seven rows of eight: eight cells of 140 with gaps of 4 take 1148, which fits the 1168 wide
 * window with its default margins.
 */
const PER_SHEET = 56;

/**
 * Shows through wherever an icon is transparent.
 */
const checkers = {
  backgroundImage: 'repeating-conic-gradient(#9db7e8 0 25%, #b4c9f0 0 50%)',
  backgroundSize: '16px 16px',
};

function Sheets({ pattern, blind }: SheetOptions) {
  const wanted = new RegExp(pattern, 'i');
  // One entry for each flag, so an icon with two flags is drawn twice; one without flags is drawn
  // once, as 'otherwise', with no prop set.
  const drawings = Object.entries(icons as unknown as Record<string, Icon>)
    .filter(([name]) => wanted.test(name))
    .flatMap(([name, Icon]) => (Icon.flags ?? ['otherwise']).map((flag) => ({ name, Icon, flag })));
  const sheets = Array.from({ length: Math.ceil(drawings.length / PER_SHEET) }, (_, sheet) =>
    drawings.slice(sheet * PER_SHEET, (sheet + 1) * PER_SHEET),
  );

  // Numbers run on across sheets: the third cell of the second sheet is 56 + 2 + 1 = 59. They
  // still identify a drawing when names are left out.
  return sheets.map((sheet, s) => (
    <div key={s} className="sheet" style={styles.sheet}>
      {sheet.map(({ name, Icon, flag }, i) => {
        const variant = flag === 'otherwise' ? {} : { [flag]: true };
        return (
          <div key={i} style={styles.cell}>
            <div style={styles.large}>
              <div ref={enlarge} style={styles.middle}>
                <Icon {...variant} />
              </div>
            </div>
            <div style={styles.small}>
              <Icon {...variant} />
            </div>
            {s * PER_SHEET + i + 1}
            {!blind && ` ${name} ${flag === 'otherwise' ? '' : flag}`}
          </div>
        );
      })}
    </div>
  ));
}

/** By CSS: an icon without a view box doesn't grow with its canvas. */
function enlarge(icon: HTMLElement | null) {
  // React also calls a ref with null when the element goes away.
  const svg = icon?.querySelector('svg');
  if (!icon || !svg) return;
  // A faint white marks the edge of the icon's canvas.
  svg.style.background = '#fff3';
  const { width, height } = icon.getBoundingClientRect();
  // A portrait is as large as the box that holds it.
  if (!width) Object.assign(icon.style, { width: '96px', height: '96px' });
  // The longer side becomes 96: an icon of 24 by 48 is doubled. A width that measured 0 counts as
  // 96, the size just given to its box.
  const scale = 96 / Math.max(width || 96, height || 96);
  // The box hangs by its corner from the middle of the cell. Moving it back by half its own size
  // centres it, and scaling about its centre keeps it there.
  icon.style.transform = `translate(-50%, -50%) scale(${scale})`;
}

const styles = {
  sheet: {
    display: 'flex',
    flexWrap: 'wrap',
    gap: 4,
    width: 'fit-content',
    font: '9px sans-serif',
    background: STYLES.WHITE,
    color: STYLES.BLACK,
  },
  cell: { width: 140, height: 124, position: 'relative', overflow: 'hidden' },
  large: {
    ...checkers,
    position: 'relative',
    width: 100,
    height: 100,
    overflow: 'hidden',
  },
  middle: { position: 'absolute', left: '50%', top: '50%', display: 'flex' },
  small: { position: 'absolute', left: 104, top: 0, maxHeight: 100, overflow: 'hidden' },
} as const;

AppRegistry.registerComponent('Sheets', () => Sheets);
AppRegistry.runApplication('Sheets', {
  rootTag: document.getElementById('root'),
  initialProps: (window as unknown as { sheetOptions: SheetOptions }).sheetOptions,
});
