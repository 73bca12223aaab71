import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { getMySubscription, type ApplicationState, type Subscription } from '@dmrdev/valtry';
import { ActionButton } from '@/app/components/buttons/ActionButton';
import { Pending } from '@/app/components/failure/Pending';
import { Panel, PanelText, PanelTitle } from '@/app/components/frames/Panel';
import { PrimaryText } from '@/app/components/text';
import { isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useNow } from '@/app/hooks/use-today';
import { IconSubscription } from '@/app/icons/illustrations/subscription';
import { SPACING, STYLES } from '@/app/theme';

import { isStoreManaged } from '../flow';
import { EXPERIMENT_NOTICE, getPassAction, getPassNotice, isUnsubPending } from '../rules';
import { useUnsubscribeExperiment } from '../use-experiment';
import { InforPause } from './InforPause';
import { SmallPrint } from './SmallPrint';

/** On a small phone the button has to stay in sight. */
const PICTURE = isNarrowScreen ? 96 : 200;

interface PassProps {
  pass: Partial<Subscription>;
  isShowStoreManage: boolean;
}

interface PassInformationProps extends PassProps {
  isResuming: boolean;
  onCancel: () => void;
  onResume: () => void;
  onWithdraw: () => void;
}

export function PassInformation({ pass, isShowStoreManage, ...on }: PassInformationProps) {
  const { getDico } = useDictionary();
  const now = useNow();
  const isAbTestUnsubscribe = useUnsubscribeExperiment();
  const [isTooSoon, setIsTooSoon] = useState(false);
  const dispatch = useDispatch();
  const { isFetching, error } = useSelector((state: ApplicationState) => state.subscription);
  // Without the pass, the button would say that it can't be cancelled.
  if (!pass.id && (isFetching || error))
    return <Pending hasFailed={!isFetching} onRetry={() => dispatch(getMySubscription())} />;

  const notice = getPassNotice(pass, isAbTestUnsubscribe);
  const cancel = { label: 'cancel_my_subscription', testID: 'btn-cancel-subscription' };
  const buttons = {
    withdraw: (
      <ActionButton
        label="cancel_request_cancel_subscription"
        onPress={on.onWithdraw}
        testID="btn-withdraw-cancellation"
      />
    ),
    resume: (
      <ActionButton
        isBusy={on.isResuming}
        label="pause_20_subscription"
        onPress={pass.canResumeSubscription ? on.onResume : () => setIsTooSoon(true)}
        testID="btn-resume-subscription"
      />
    ),
    cancel: <ActionButton {...cancel} kind="plainDanger" onPress={on.onCancel} />,
    tooEarly: <ActionButton {...cancel} disabled kind="plainDanger" />,
    tooLate: <ActionButton {...cancel} disabled kind="muted" />,
    none: null,
  };
  return (
    <Panel
      actions={
        <>
          {buttons[getPassAction(pass, { isShowStoreManage, isAbTestUnsubscribe, now })]}
          {notice === EXPERIMENT_NOTICE ? (
            <PanelText color={STYLES.NEUTRAL_BLUE_700} lineHeight={16} size={12}>
              {getDico(notice)}
            </PanelText>
          ) : (
            <SmallPrint lines={[getDico(notice)]} />
          )}
        </>
      }
      picture={<IconSubscription height={PICTURE} width={PICTURE} />}
    >
      {pass.id ? <Facts isShowStoreManage={isShowStoreManage} pass={pass} /> : null}
      <InforPause
        days={pass.daysCanResumeSubscription}
        onDismiss={() => setIsTooSoon(false)}
        visible={isTooSoon}
      />
    </Panel>
  );
}

function Facts({ pass, isShowStoreManage }: PassProps) {
  const { getDico } = useDictionary();
  const isEnding = isUnsubPending(pass);
  const storeText =
    pass.kind === 'google' ? 'ggpay_subscription_manage' : 'itunes_subscription_manage';
  return (
    <>
      <PanelTitle>{getDico('title_current_pass')}</PanelTitle>
      {isShowStoreManage && <PanelText testID="store-notice">{getDico(storeText)}</PanelText>}
      {!isStoreManaged(pass) && (
        <Fact isMarked={isEnding} label="pass" value={pass.subscriptionTitle} />
      )}
      <Fact
        isMarked={isEnding || isShowStoreManage}
        label="pass_expiration_date"
        value={pass.dateRebill?.slice(0, 10).split('-').reverse().join('-')}
      />
      <Fact label="days_paused_subscription" value={pass.daysPausedSubscription} />
    </>
  );
}

interface FactProps {
  label: string;
  value?: string | number;
  isMarked?: boolean;
}

function Fact({ label, value, isMarked }: FactProps) {
  const { getDico } = useDictionary();
  if (!value) return null;
  return (
    <View style={[styles.fact, isMarked && styles.markedFact]}>
      <PrimaryText size={15} style={styles.label}>
        {getDico(label)}
      </PrimaryText>
      <View style={[styles.pill, isMarked && styles.markedPill]}>
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} size={14} textAlign="center">
          {value}
        </PrimaryText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    padding: SPACING.SPACE_12,
    paddingLeft: SPACING.SPACE_16,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.SAPPHIRE_200,
  },
  markedFact: { backgroundColor: STYLES.GREEN_050 },
  label: { flex: 1 },
  pill: {
    maxWidth: '60%',
    paddingVertical: 6,
    paddingHorizontal: SPACING.SPACE_12,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.GREEN_300,
  },
  markedPill: { backgroundColor: STYLES.SAPPHIRE_300 },
});
