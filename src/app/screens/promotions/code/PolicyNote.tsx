import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LegalLink, openPrivacy, openTerms } from '@/app/screens/offers/legal/LegalLinks';
import { STYLES } from '@/app/theme';

const LINKS: Partial<Record<string, { label: string; open: () => void }>> = {
  cgu_link: { label: 'legal_text_2_for_the_production', open: openTerms },
  policy_link: { label: 'privacy_policy', open: openPrivacy },
};

/** The small print of a code's offer; markers such as `<cgu_link>` become links. */
export function PolicyNote({ text }: { text?: string }) {
  const { getDico } = useDictionary();
  if (!text) return null;

  function drawMarker(name: string, key: number) {
    const link = Object.hasOwn(LINKS, name) && LINKS[name];
    if (link)
      return (
        <LegalLink key={key} onPress={link.open}>
          {getDico(link.label)}
        </LegalLink>
      );
    if (name !== 'first_poli') return name;
    return (
      <PrimaryText key={key} fontFamily={STYLES.FONT_WORKSANS_SB} size={12}>
        {getDico(name)}
      </PrimaryText>
    );
  }

  return (
    <PrimaryText lineHeight={18} size={12} textAlign="center">
      {text.split(/<([^<>]+)>/).map((piece, at) => (at % 2 ? drawMarker(piece, at) : piece))}
    </PrimaryText>
  );
}
