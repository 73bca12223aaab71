import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { CardButton } from '../modals/layouts/CardButton';
import { PrimaryText } from '../text';

interface EmptyItemProps {
  title: string;
  icon?: ReactNode;
  /** Each action that is given gets a button. */
  onGoDiscovery?: () => void;
  onShowAllMess?: () => void;
  onShowRefuse?: () => void;
  styleButton?: StyleProp<ViewStyle>;
  styleBox?: StyleProp<ViewStyle>;
  styleCenter?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Stands in place of a list without entries, and shows ways on. */
export function EmptyItem(props: EmptyItemProps) {
  const { title, icon, onGoDiscovery, onShowAllMess, onShowRefuse, styleButton } = props;
  const { getDico } = useDictionary();
  return (
    <View style={[styles.box, props.styleBox]} testID={props.testID}>
      <View style={[styles.column, props.styleCenter]}>
        {icon}
        <PrimaryText lineHeight={24} style={styles.title} textAlign="center">
          {title}
        </PrimaryText>
        {onGoDiscovery && (
          <CardButton onPress={onGoDiscovery} style={styleButton} text="discover_profiles" />
        )}
        {onShowAllMess && (
          <CardButton onPress={onShowAllMess} style={styleButton} text="display_all_messages" />
        )}
        {onShowRefuse && (
          <CardButton
            onPress={onShowRefuse}
            style={[styles.quiet, styleButton]}
            text={getDico('review_last_refused_invitation_list', { number: 5 })}
            textStyle={styles.quietText}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, justifyContent: 'center', backgroundColor: STYLES.WHITE },
  column: { alignItems: 'center', gap: SPACING.SPACE_16, padding: 40 },
  title: { marginBottom: SPACING.SPACE_16 },
  quiet: { borderColor: STYLES.SAPPHIRE_200, backgroundColor: STYLES.SAPPHIRE_200 },
  quietText: { color: STYLES.NEUTRAL_BLUE_700 },
});
