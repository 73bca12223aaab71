/*
 * Shows the platform's spinner, white unless told otherwise, with a label from the dictionary so
 * that a screen reader can tell what is going on.
 */
import { ActivityIndicator } from 'react-native';

import { widthPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS } from '@/app/theme';

interface IndicatorProps {
  size?: number;
  color?: string;
}

export function LoadingMaterialIndicator({
  size = widthPercentageToDP(6),
  color = LIGHT_COLORS.WHITE,
}: IndicatorProps) {
  const { getDico } = useDictionary();
  return <ActivityIndicator accessibilityLabel={getDico('loading')} size={size} color={color} />;
}
