/*
 * Shows the two kinds of popup menu once for each position listed. `ViewPopupOptions` gets only a
 * `popupId` and a trigger, while `PopupOptions` is opened and closed by the state kept here. Both
 * kinds share the same options and the same trigger.
 */
import { useState } from 'react';

import * as kit from '../../components';
import { Glyph } from '../../components/Glyph';
import { ViewPopupOptions } from '../../components/menus';
import { useDictionary } from '../../hooks/use-dictionary';
import { IconMessages } from '../../icons';
import { STYLES } from '../../theme';
import { Piece } from '../Piece';

const dots = <Glyph name="dots-horizontal" size={24} color={STYLES.NEUTRAL_BLUE_900} />;
/**
 * `as const` keeps the literal types, so that a position can be checked against the prop it is
 * passed to instead of widening to string.
 */
const contextPlaces = ['bottom', 'right', 'top', 'left', 'hidden-trigger'] as const;
const popupPlaces = ['bottomRight', 'center', 'belowOption', 'bottomLeft'] as const;

export function Menus() {
  const { getDico } = useDictionary();
  // The position of the one open `PopupOptions`, or undefined when none is. As there is a single
  // value, opening 'center' while 'bottomLeft' is open closes the latter.
  const [open, setOpen] = useState<string>();
  // Has an effect on the `PopupOptions` row only, because the other row is not given this state.
  const close = () => setOpen(undefined);
  const options = [
    { label: getDico('message'), onAction: close, iconLeft: <IconMessages /> },
    null,
    { label: getDico('block'), onAction: close, disabled: true },
    { label: getDico('cancel'), onAction: close },
  ];
  return (
    <>
      <Piece name={`ViewPopupOptions: ${contextPlaces.join(', ')}`}>
        <kit.RowSpace>
          {contextPlaces.map((position) => (
            <ViewPopupOptions
              key={position}
              options={options}
              popupId={position}
              position={position}
              trigger={dots}
            />
          ))}
        </kit.RowSpace>
      </Piece>
      <Piece name={`PopupOptions: ${popupPlaces.join(', ')}`}>
        <kit.RowSpace>
          {popupPlaces.map((position) => (
            <kit.PopupOptions
              key={position}
              onDismiss={close}
              onOpen={() => setOpen(position)}
              open={open === position}
              options={options}
              position={position}
              trigger={dots}
            />
          ))}
        </kit.RowSpace>
      </Piece>
    </>
  );
}
