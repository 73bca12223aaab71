import { StyleSheet } from 'react-native';

import type { MessageDetail } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { Glyph } from '@/app/components/Glyph';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { useChat } from '../chat-context';
import { Writer } from './Writer';

/** One of the two has revealed their photos, or blurred them again. */
export function RevealNotice({ message, isMine }: { message: MessageDetail; isMine: boolean }) {
  const { getDico } = useDictionary();
  const { me, partner } = useChat();
  const isRevealed = !message.options || message.options.reveal_photo === 'on';
  const pseudo = isMine ? me.name : partner.name;
  return (
    <Row accessible justifyContent="center" role="article" style={styles.row}>
      <Writer message={message} />
      <Glyph color={STYLES.BLACK} name={isRevealed ? 'eye' : 'eye-off'} size={24} />
      <Span style={styles.text}>
        {getDico(isRevealed ? 'pseudo_revealed_his_photo' : 'pseudo_blurred_his_photo', { pseudo })}
      </Span>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingTop: 16, paddingBottom: 8 },
  text: { flexShrink: 1 },
});
