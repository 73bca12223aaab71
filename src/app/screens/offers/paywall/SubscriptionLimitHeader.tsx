import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { PrimaryText } from '@/app/components/text';
import { br2nl } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconSpeechPayment } from '@/app/icons/illustrations/subscription';
import { SPACING, STYLES } from '@/app/theme';

import { useDip } from '../use-dip';

const LIMITS: Partial<Record<string, [title: string, description: string]>> = {
  invitation: ['you_have_no_more_invitation', 'unlimit_invitation_subscription_description'],
  visit: ['you_reached_max_free_visit', 'unlimit_visit_subscription_description'],
  acceptInvitation: ['subscription_to_access_invitation', 'unlimit_visit_subscription_description'],
};

/** Nothing where no limit has led the member to the offers. */
export function LimitTitle({ limitType = '' }: { limitType?: string }) {
  const { getDico } = useDictionary();
  const [title] = LIMITS[limitType] ?? [];
  return title ? (
    <PrimaryText accessibilityRole="header" style={styles.title}>
      {br2nl(getDico(title))}
    </PrimaryText>
  ) : null;
}

interface LimitHeaderProps {
  isElitePlan: boolean;
  limitType?: string;
  showSwitchPlan?: boolean;
}

/** Describes the chosen plan, or else the limit that was reached. */
export function SubscriptionLimitHeader(props: LimitHeaderProps) {
  const { getDico } = useDictionary();
  const dip = useDip(props.isElitePlan, { down: 0, up: 700 });
  if (props.showSwitchPlan)
    return (
      <Animated.View style={[styles.block, styles.plan, dip]}>
        <PrimaryText lineHeight={22} textAlign="center">
          {getDico(
            props.isElitePlan
              ? 'description_17_choose_plan_subcriptions'
              : 'description_payment_2_module',
          )}
        </PrimaryText>
      </Animated.View>
    );
  const limit = LIMITS[props.limitType ?? ''];
  if (!limit) return null;
  return (
    <View style={[styles.block, styles.limit]}>
      <LimitTitle limitType={props.limitType} />
      <IconSpeechPayment style={styles.picture} />
      <PrimaryText lineHeight={22} textAlign="center">
        {br2nl(getDico(limit[1]))}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: SPACING.SPACE_16,
    paddingTop: 20,
    paddingHorizontal: SPACING.SPACE_24,
  },
  // Room for two lines, so that the switch below stays under the finger.
  plan: { justifyContent: 'center', minHeight: 80 },
  limit: { paddingBottom: 20 },
  // 20 below the title.
  picture: { marginTop: SPACING.SPACE_4 },
  title: {
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    fontFamily: STYLES.FONT_RECIFEDISPLAY_B,
  },
});
