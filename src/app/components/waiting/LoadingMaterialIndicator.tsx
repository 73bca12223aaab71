import { ActivityIndicator } from 'react-native';

import { widthPercentageToDP } from '@/app/helpers/screen';
import { LIGHT_COLORS } from '@/app/theme';

interface IndicatorProps {
  size?: number;
  color?: string;
}

export const LoadingMaterialIndicator = ({
  size = widthPercentageToDP(6),
  color = LIGHT_COLORS.WHITE,
}: IndicatorProps) => <ActivityIndicator size={size} color={color} />;
