import { useSelector } from 'react-redux';

import { selectIsMan } from '@dmrdev/valtry';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { capitalize } from '@/app/helpers/text';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import type { ScreenProps } from '@/app/navigation/routes';
import { Page } from '@/app/screens/payment/Page';

import { usePaywall } from '../use-paywall';
import { ManPlans } from './ManPlans';
import { WomanSubscriptionBenefits } from './WomanSubscriptionBenefits';

/** Before the paywall: a man compares Plus with Elite, a woman Basic with Premium. */
export function ChoosePlanSubscription(props: ScreenProps<'ChoosePlanSubscription'>) {
  const { getDico } = useDictionary();
  const locale = useLocale();
  const isMan = useSelector(selectIsMan);
  usePaywall(props);
  const title = isMan
    ? capitalize(getDico('description_29_choose_plan_subcriptions').toLocaleLowerCase(locale))
    : `${getDico('i_upgrade_to')} ${getDico('premium')}`;
  const Body = isMan ? ManPlans : WomanSubscriptionBenefits;
  return (
    <Page testID="screen-choose-plan">
      <DefaultHeader right={null} testID="choosePlanTitle" title={title} />
      <Body params={props.route.params} />
    </Page>
  );
}
