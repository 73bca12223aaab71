/*
 * Lays out the header of the messages tab, with the filter and notification buttons side by side
 * on the right.
 */
import { StyleSheet } from 'react-native';

import { FilterButton } from '@/app/components/buttons/FilterButton';
import { Row } from '@/app/components/containers';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { NotificationButton } from '@/app/components/headers/NotificationButton';
import { useDictionary } from '@/app/hooks/use-dictionary';

interface MessagesHeaderProps {
  /**
   * Marks the filter button as active; Messages sets it for any filter that isn't the empty
   * string.
   */
  hasFilter: boolean;
  /**
   * Only reports the press; whether and when the filter sheet opens is up to the parent.
   */
  onFilterPress: () => void;
}

export function MessagesHeader({ hasFilter, onFilterPress }: MessagesHeaderProps) {
  const { getDico } = useDictionary();
  return (
    <DefaultHeader
      left={null}
      leftTitle
      right={
        <Row style={styles.buttons}>
          <FilterButton isActive={hasFilter} onPress={onFilterPress} />
          <NotificationButton />
        </Row>
      }
      title={getDico('messages')}
      titleStyle={styles.title}
    />
  );
}

const styles = StyleSheet.create({
  title: { marginLeft: 0 },
  buttons: { gap: 20 },
});
