/*
 * Shows the photo switch and the criteria chips, and puts a touchable cover over both while the
 * member has no access to advanced filters. A touch on a cover or on the lock opens the payment
 * modal through prompt. When that modal answers, the handler waits for the windows to go, tells
 * the parent, and then opens the offers. A ref carries the origin of the touch from the first step
 * to the last.
 */
import { use, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { IconInCircleBox } from '@/app/components/containers';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconEliteProfile } from '@/app/icons/premium';
import { IconLock } from '@/app/icons/verification';
import { MainContext } from '@/app/modals/main/MainContext';
import { useModalEvent } from '@/app/modals/main/use-modal-event';
import { windowsGone } from '@/app/navigation/open-windows';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { STYLES } from '@/app/theme';
import { Coverable } from '@/platform/coverable';
import { Touchable } from '@/platform/touchable';

import { Criteria } from '../criteria/Criteria';
import type { CriteriaEntry } from '../criteria/selection';
import { offerPass, selectIsAdvancedAllowed } from '../member';
import { FilterSection, FilterSwitchField, type FormBinding } from './FilterSection';

interface AdvancedSectionProps extends FormBinding {
  /**
   * Ready-made chips; choosing among them writes the whole selection to criteria_fields through
   * form.change.
   */
  entries: CriteriaEntry[];
  /** Called before the offers open. */
  onDismiss?: () => void;
}

/** The filters that come with a pass. Without one, every touch leads towards the offers. */
export function AdvancedSection({ entries, onDismiss, ...form }: AdvancedSectionProps) {
  const { getDico } = useDictionary();
  const store = useStore<ApplicationState>();
  const { showModal } = use(MainContext);
  const isLocked = !useSelector(selectIsAdvancedAllowed);
  // A ref, because the value is needed only when the modal answers and must survive renders in
  // between without causing one.
  const fromClickMyCriteria = useRef(false);

  function prompt(isFromCriteria: boolean) {
    showModal('advanceFilterPaymentRequire');
    // Set on each prompt, also to false; otherwise a touch on the lock after one on the criteria
    // would still be reported as coming from the criteria.
    fromClickMyCriteria.current = isFromCriteria;
    // Sent without waiting, so logging does not hold up the modal.
    if (isFromCriteria) void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.CLICK_MY_CRITERIA);
  }

  useModalEvent('advanceFilterPaymentRequire', async () => {
    // The offers must wait until the open windows are gone, and onDismiss has to run before they
    // open.
    await windowsGone();
    onDismiss?.();
    // The state is read from the store at this point, after the wait, so it is current and not
    // that of the last render.
    offerPass(store.getState(), { fromClickMyCriteria: fromClickMyCriteria.current });
  });

  return (
    <FilterSection
      left={
        <IconInCircleBox color={STYLES.GOLD_050} size={36}>
          <IconEliteProfile />
        </IconInCircleBox>
      }
      right={
        isLocked && (
          <Touchable
            accessibilityLabel={getDico('hyper_targeted_search')}
            hitSlop={5}
            onPress={() => prompt(false)}
            testID="btn-advanced-filters-lock"
          >
            <IconLock />
          </Touchable>
        )
      }
      testID="advanced-filters-section"
      title={getDico('description_advance_1_search')}
      titleStyle={styles.title}
    >
      <Lockable
        isLocked={isLocked}
        label={getDico('description_advance_2_search')}
        onPress={() => prompt(false)}
        testID="pressable-switch-require-photo"
      >
        <FilterSwitchField {...form} name="pictures" />
      </Lockable>
      <Lockable
        isLocked={isLocked}
        label={getDico('my_criterias')}
        onPress={() => prompt(true)}
        testID="pressable-my-criteria"
      >
        <Criteria
          data={entries}
          onChange={(selection) => form.change('criteria_fields', selection)}
          selection={form.values.criteria_fields ?? undefined}
        />
      </Lockable>
    </FilterSection>
  );
}

interface LockableProps {
  isLocked: boolean;
  /**
   * Names the cover for screen readers, which otherwise find a touchable without any text.
   */
  label: string;
  onPress: () => void;
  testID: string;
  children: ReactNode;
}

/**
 * The cover is laid over the children as a sibling and fills their box. The children also stop
 * taking touches themselves, because parts of them that reach past the box would still react. When
 * unlocked, neither applies and the controls work as usual.
 */
const Lockable = ({ isLocked, label, children, ...cover }: LockableProps) => (
  <View>
    <Coverable isCovered={isLocked} style={isLocked && styles.deaf}>
      {children}
    </Coverable>
    {isLocked && (
      <Touchable {...cover} accessibilityLabel={label} style={StyleSheet.absoluteFill} />
    )}
  </View>
);

// The controls reach a little beyond their cover.
const styles = StyleSheet.create({
  deaf: { pointerEvents: 'none' },
  title: { textTransform: 'capitalize' },
});
