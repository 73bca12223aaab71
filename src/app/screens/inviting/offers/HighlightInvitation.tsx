import { useSelector } from 'react-redux';

import { selectIsPremium } from '@dmrdev/valtry';
import { BottomModalStyle } from '@/app/components/modals/layouts/BottomModalStyle';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { useHighlightInvitationContent } from '@/app/screens/discovery/invitations/use-highlight-invitation-content';

import { getHighlightWords } from './highlight-words';

/** Brings a man's unread invitations before his eyes. */
export function HighlightInvitation({
  params,
  onDismiss,
}: ModalComponentProps<'highlightInvitation'>) {
  const { getDico } = useDictionary();
  const isPremium = useSelector(selectIsPremium);
  const { data, box, buttonText, handleButtonPress } = useHighlightInvitationContent(
    false,
    params.invitations,
  );
  if (!data.length) return null;
  const { title, subtitle } = getHighlightWords(data, isPremium, getDico);
  return (
    <BottomModalStyle
      data={subtitle ? [subtitle] : []}
      onPrimaryPress={() => handleButtonPress(onDismiss)}
      primaryBtnText={getDico(buttonText)}
      title={title}
    >
      {box}
    </BottomModalStyle>
  );
}
