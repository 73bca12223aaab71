import type { ContactRequest } from '@dmrdev/valtry';
import { withColon } from '@/app/helpers/labels';
import { shorten } from '@/app/helpers/text';
import type { GetDico } from '@/app/hooks/use-dictionary';

const LONGEST = 100;

interface Circumstances {
  isSuper: boolean;
  isMine: boolean;
  isWhole: boolean;
  getDico: GetDico;
}

/** The sender's words, and what they are about where the card doesn't show that below them. */
export function getBubbleText(
  { message: written, reaction }: Pick<ContactRequest, 'message' | 'reaction'>,
  { isSuper, isMine, isWhole, getDico }: Circumstances,
) {
  const whole = written ?? '';
  const message = isWhole ? whole : shorten(whole, LONGEST);
  const isCut = message !== whole;
  if (isMine) return { text: message, isCut };
  const after = (key: string) => (message ? `${withColon(getDico(key))} ${message}` : getDico(key));
  const texts: Partial<Record<string, string>> = {
    summary: after(isSuper && message ? 'description_10_invitation' : 'description_9_invitation'),
    photo: message || getDico('reacted_to_your_photo'),
    content: message || getDico('like_an_answer'),
  };
  return { text: texts[reaction?.section_kind ?? ''] ?? after('liked_your_profile'), isCut };
}
