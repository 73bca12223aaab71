/*
 * Shows the switches, the subscription switch and the tick boxes. One state links the four plain
 * switches, so that a single press shows how each of them follows a changed value.
 */
import { useState } from 'react';

import * as kit from '../../components';
import { STYLES } from '../../theme';
import { Piece } from '../Piece';

export function Switches() {
  // The first and the last switch set this value. The second shows its opposite and has no
  // handler, and the third follows it while disabled.
  const [isOn, setOn] = useState(true);
  // Shared by the first three switches; the fourth goes without these props, to show the
  // component's own defaults beside them.
  const plain = {
    accessibilityLabel: 'Notifications',
    barHeight: 26,
    circleSize: 26,
    circleBorderWidth: 2,
    renderActiveText: false,
    renderInActiveText: false,
    backgroundActive: STYLES.GREEN_400,
    circleBorderActiveColor: STYLES.GREEN_400,
  };
  return (
    <>
      <Piece name="SwitchComponent">
        <kit.RowAroundSpace>
          <kit.SwitchComponent {...plain} onValueChange={setOn} testID="switch" value={isOn} />
          <kit.SwitchComponent {...plain} value={!isOn} />
          <kit.SwitchComponent {...plain} disabled value={isOn} />
          <kit.SwitchComponent onValueChange={setOn} value={isOn} />
        </kit.RowAroundSpace>
      </Piece>
      <Piece name="SwitchPlanSubscription" style={{ gap: 12 }}>
        <kit.SwitchPlanSubscription />
        <kit.SwitchPlanSubscription typeAnimation="opacity_animation" typeBackground="green" />
      </Piece>
      <Piece name="CheckBox" style={{ padding: 12, backgroundColor: STYLES.GREEN_500 }}>
        <kit.RowAroundSpace>
          <kit.CheckBox accessibilityLabel="remember" />
          <kit.CheckBox accessibilityLabel="remember" isCheck />
        </kit.RowAroundSpace>
      </Piece>
    </>
  );
}
