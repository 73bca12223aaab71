/*
 * Shows the kit's boxes, dividers and coloured container, each under the names of the components
 * it demonstrates. It keeps no state of its own, and its one text comes from the dictionary.
 */
import * as kit from '../../components';
import { useDictionary } from '../../hooks/use-dictionary';
import { IconPencil } from '../../icons';
import { Piece } from '../Piece';

export function Boxes() {
  const { getDico } = useDictionary();
  // ContainerColor has no child here, so its wrapper supplies a height of 80; the last
  // IconInCircleBox shows a given size without an icon.
  return (
    <>
      <Piece name="IconInBox, IconInCircleBox">
        <kit.RowAroundSpace>
          <kit.IconInBox>
            <IconPencil />
          </kit.IconInBox>
          <kit.IconInCircleBox>
            <IconPencil />
          </kit.IconInCircleBox>
          <kit.IconInCircleBox size={32} />
        </kit.RowAroundSpace>
      </Piece>
      <Piece name="BoxBorderRadius">
        <kit.BoxBorderRadius>
          <kit.P>{getDico('you_can_login_with_new_password')}</kit.P>
        </kit.BoxBorderRadius>
      </Piece>
      <Piece name="HR, StyledDivider">
        <kit.HR />
        <kit.StyledDivider />
      </Piece>
      <Piece name="ContainerColor" style={{ height: 80 }}>
        <kit.ContainerColor style={{ borderRadius: 16 }} />
      </Piece>
    </>
  );
}
