import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import {
  convertTimeLocale,
  ServiceMessageContentTypes as Modules,
  type ServiceMessage,
  type ServiceMessageContent,
} from '@dmrdev/valtry';
import { ErrorableImage } from '@/app/components/ErrorableImage';
import { Glyph } from '@/app/components/Glyph';
import { Link } from '@/app/components/Link';
import { Heading, P, Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useToday } from '@/app/hooks/use-today';
import { STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';
import { Touchable } from '@/platform/touchable';

import { useOpenLink } from './use-open-link';

interface ServiceMessageRowProps {
  message: ServiceMessage;
  onShowOptions: (message: ServiceMessage) => void;
}

const MARGIN = 15;

export function ServiceMessageRow({ message, onShowOptions }: ServiceMessageRowProps) {
  const { getDico } = useDictionary();
  const today = useToday();
  const date = dayjs(convertTimeLocale(message.createdAt));
  return (
    <View style={styles.row} testID="service-message">
      <Span color={STYLES.NEUTRAL_BLUE_700} size={12} textAlign="center">
        {date.format(date.isSame(today, 'day') ? 'HH:mm' : 'DD/MM/YYYY')}
      </Span>
      <View style={styles.card}>
        {message.contents.map((module, i) => (
          <Module key={i} module={module} type={message.type} />
        ))}
        {!message.contents.length && (
          <Heading style={styles.text} textAlign="center">
            {message.title}
          </Heading>
        )}
        <Touchable
          accessibilityLabel={getDico('message_options')}
          onPress={() => onShowOptions(message)}
          style={styles.options}
        >
          <Glyph color={STYLES.NEUTRAL_BLUE_600} name="dots-horizontal" size={24} />
        </Touchable>
      </View>
    </View>
  );
}

function Module({ module, type }: { module: ServiceMessageContent; type?: string }) {
  const { width } = useScreenSize();
  const openLink = useOpenLink();
  const { text, image, link } = module.content;

  switch (module.type) {
    case Modules.C_MODULE_TITLE:
      return (
        <Heading style={styles.text} textAlign="center">
          {text}
        </Heading>
      );
    case Modules.C_MODULE_MEDIA:
      return image ? <ErrorableImage source={{ uri: image }} width={width - 2 * MARGIN} /> : null;
    case Modules.C_MODULE_PARAGRAPH:
      return <P style={[styles.text, styles.paragraph]}>{text}</P>;
    case Modules.C_MODULE_BUTTON:
      return (
        <Link
          color={STYLES.SUCCESS_600}
          font={STYLES.FONT_WORKSANS_SB}
          onPress={() => link && openLink(link, type)}
          size={16}
          style={styles.text}
          text={text}
          textStyle={styles.paragraph}
        />
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: MARGIN, paddingTop: 24, paddingBottom: 4 },
  card: {
    gap: 16,
    paddingVertical: 24,
    borderRadius: 16,
    backgroundColor: STYLES.WHITE,
    boxShadow: '0 2px 8px rgba(42, 75, 85, 0.1)',
  },
  options: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { marginHorizontal: 40 },
  paragraph: { textAlign: 'center', lineHeight: 22 },
});
