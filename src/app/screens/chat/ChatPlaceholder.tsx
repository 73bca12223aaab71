import { StyleSheet } from 'react-native';

import { Centered } from '@/app/components/containers';
import { Failure } from '@/app/components/failure/Failure';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { widthPercentageToDP } from '@/app/helpers/screen';
import { STYLES } from '@/app/theme';

import { HeaderPlaceholder } from './header/HeaderPlaceholder';

interface ChatPlaceholderProps {
  hasFailed: boolean;
  onRetry: () => void;
}

/** Until it is known with whom the chat is, and whether it may be shown. */
export const ChatPlaceholder = ({ hasFailed, onRetry }: ChatPlaceholderProps) => (
  <>
    <HeaderPlaceholder />
    {hasFailed ? (
      <Failure onRetry={onRetry} />
    ) : (
      <Centered style={styles.fill}>
        <LoadingMaterialIndicator color={STYLES.GREEN_400} size={widthPercentageToDP(100 / 7)} />
      </Centered>
    )}
  </>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
