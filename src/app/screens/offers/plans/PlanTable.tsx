import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { toNumber, type ApplicationState, type Benefit } from '@dmrdev/valtry';

import {
  ITypeAnimation,
  SwitchPlanSubscription,
} from '@/app/components/switches/SwitchPlanSubscription';

import { PLAN_NAMES } from '@/app/screens/payment/plan-names';

import { NumberBoostSuperInvitationModal } from './NumberBoostSuperInvitationModal';
import { PlanComparisonRow, PlanHeads, PlanRows } from './PlanComparisonRow';

/** The benefits that are counted, and have a dialog that says so. */
const COUNTED: Partial<Record<string, string>> = {
  boost_profile: 'boost',
  super_invitation: 'superInvitation',
};

/** Plus beside Elite, under the switch that chooses between them. */
export function PlanTable() {
  const { offers, eliteOffers, benefits, isEliteForMan } = useSelector(
    (state: ApplicationState) => state.offers,
  );
  // The row stays while its dialog fades.
  const [dialog, setDialog] = useState<{ row?: Benefit; isOpen: boolean }>({ isOpen: false });
  const rows = benefits.filter((row) => row !== undefined);
  const highlight = isEliteForMan ? 1 : 0;
  const hasWeekly = (isEliteForMan ? eliteOffers : offers).some(({ month }) => toNumber(month) < 1);
  const { row: shown } = dialog;
  return (
    <View>
      <PlanHeads highlight={highlight}>
        <SwitchPlanSubscription
          typeAnimation={ITypeAnimation.OPACITY_ANIMATION}
          typeBackground="green"
        />
      </PlanHeads>
      <PlanRows>
        {rows.map((row, index) => (
          <PlanComparisonRow
            key={row.key}
            highlight={highlight}
            isLast={index === rows.length - 1}
            item={row}
            onInfo={COUNTED[row.key] ? () => setDialog({ row, isOpen: true }) : undefined}
            plans={[
              [PLAN_NAMES.plus, row.plus === 0 ? false : row.plus],
              [PLAN_NAMES.elite, row.elite],
            ]}
          />
        ))}
      </PlanRows>
      <NumberBoostSuperInvitationModal
        numberEliteAndPlus={{
          plus: (hasWeekly ? shown?.plus_week : shown?.plus) || 0,
          elite: (hasWeekly ? shown?.elite_week : shown?.elite) || 0,
        }}
        onDismiss={() => setDialog({ ...dialog, isOpen: false })}
        type={COUNTED[shown?.key ?? '']}
        typeTime={hasWeekly ? 'week' : 'month'}
        visible={dialog.isOpen}
      />
    </View>
  );
}
