import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import { selectInvitationsLeft, type ApplicationState } from '@dmrdev/valtry';
import { FilterButton } from '@/app/components/buttons/FilterButton';
import { Row } from '@/app/components/containers';
import { Link } from '@/app/components/Link';
import { Name, PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { openOffers } from '@/app/navigation/shortcuts';
import { BoostCard } from '@/app/screens/discovery/boost/BoostCard';
import { SPACING, STYLES } from '@/app/theme';

import type { Choice } from './choices';

interface ListHeadProps {
  isFreeInvitationRemain: boolean;
  /** Left out while there is nothing to filter. */
  choice?: Choice;
  onChoose: () => void;
}

export function ListHead({ isFreeInvitationRemain, choice, onChoose }: ListHeadProps) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.head}>
      {isFreeInvitationRemain && <FreeInvitationCounter />}
      <BoostCard isShowActiveBoost />
      {choice && (
        <Row style={styles.row}>
          <Name accessibilityRole="header" style={styles.title} testID="invitations-title">
            {getDico(choice.title ?? choice.label)}
          </Name>
          <FilterButton isActive={choice.value !== ''} onPress={onChoose} />
        </Row>
      )}
    </View>
  );
}

function FreeInvitationCounter() {
  const { getDico } = useDictionary();
  const store = useStore<ApplicationState>();
  const number = useSelector(selectInvitationsLeft);
  if (number === undefined) return null;
  return (
    <Row style={styles.counter} testID="free-invitations">
      <PrimaryText
        color={STYLES.GREEN_500}
        fontFamily={STYLES.FONT_WORKSANS_SB}
        size={14}
        textAlign="center"
      >
        {getDico('free_invitations', { number })}
      </PrimaryText>
      {number === 0 && (
        <Link
          color={STYLES.GREEN_500}
          font={STYLES.FONT_WORKSANS_SB}
          hitSlop={20}
          onPress={() => openOffers(store.getState(), { limitType: 'invitation' })}
          text={getDico('subscribe')}
          textDecorationLine="underline"
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  head: { gap: SPACING.SPACE_16, paddingBottom: SPACING.SPACE_8 },
  row: { gap: SPACING.SPACE_16 },
  title: { flex: 1 },
  counter: {
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: SPACING.SPACE_8,
    padding: SPACING.SPACE_12,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.WHITE,
  },
});
