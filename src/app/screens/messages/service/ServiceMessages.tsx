import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { convertTimeLocale, toNumber, type ApplicationState } from '@dmrdev/valtry';
import { BaseText } from '@/app/components/text';
import { getAppname } from '@/app/constants/brand';
import { shorten } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useToday } from '@/app/hooks/use-today';
import { IconLogoNoText } from '@/app/icons/brand';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { formatListTime } from '../list-time';
import { rowStyles } from '../row-styles';
import { toOneLine } from '../threads/thread-rules';
import { UnreadCounter } from '../UnreadCounter';

/** Stands above the conversations for all that the service has written. */
export function ServiceMessages({ onPress }: { onPress: () => void }) {
  const { getDico } = useDictionary();
  const today = useToday();
  const latest = useSelector(({ messages }: ApplicationState) => messages.serviceMessages.at(0));
  const unread = useSelector(({ statistic }: ApplicationState) =>
    toNumber(statistic.statistic.messageService),
  );
  if (!latest) return null;

  return (
    <Touchable
      activeOpacity={0.6}
      onPress={onPress}
      style={[rowStyles.row, unread > 0 && rowStyles.golden]}
      testID="service-messages"
    >
      <IconLogoNoText color={STYLES.GREEN_500} height={48} width={48} />
      <View style={rowStyles.lines}>
        <View style={rowStyles.line}>
          <BaseText numberOfLines={1} style={rowStyles.name}>
            {getDico('app_team', { appName: getAppname() })}
          </BaseText>
          <BaseText style={rowStyles.time}>
            {formatListTime(convertTimeLocale(latest.createdAt), 'HH:mm', today)}
          </BaseText>
        </View>
        <View style={rowStyles.line}>
          <BaseText numberOfLines={1} style={[rowStyles.preview, rowStyles.previewText]}>
            {shorten(toOneLine(latest.title ?? ''), 30)}
          </BaseText>
          {unread > 0 && <UnreadCounter count={unread} />}
        </View>
      </View>
    </Touchable>
  );
}
