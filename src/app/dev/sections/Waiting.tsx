/*
 * Shows what stands on the page while something loads: spinner, placeholder shapes, overlay and
 * countdown.
 */
import { View } from 'react-native';

import * as kit from '../../components';
import { STYLES } from '../../theme';
import { Piece } from '../Piece';

/**
 * Needs no state, since the props are fixed: `visible` stays true, so the overlay is shown for as
 * long as the section is mounted.
 */
export const Waiting = () => (
  <>
    <Piece name="LoadingMaterialIndicator">
      <kit.LoadingMaterialIndicator color={STYLES.GREEN_400} />
    </Piece>
    <Piece name="Box, Line">
      <kit.RowHolder>
        <kit.Box />
        <View style={{ flex: 1 }}>
          <kit.Line />
          <kit.Line width="80%" />
        </View>
      </kit.RowHolder>
    </Piece>
    <Piece name="EditMyAccountPlaceHolder">
      <kit.EditMyAccountPlaceHolder />
    </Piece>
    <Piece name="LoadingOverlay" style={{ height: 120 }}>
      <kit.LoadingOverlay visible />
    </Piece>
    <Piece name="CountDownTime">
      <kit.CountDownTime />
    </Piece>
  </>
);
