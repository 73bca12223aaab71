import { StyleSheet } from 'react-native';

import { PrimaryText, type TextStyleProps } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { NavigationService } from '@/app/navigation/navigation-service';

export const openTerms = () => NavigationService.navigate('CGU');
export const openPrivacy = () => NavigationService.navigate('Privacy');

interface LegalLinkProps extends TextStyleProps {
  onPress: () => void;
  children: string;
}

/** A link in the small print. */
export const LegalLink = (props: LegalLinkProps) => (
  <PrimaryText role="link" size={12} textDecorationLine="underline" {...props} />
);

/** Both links on one line, named by these dictionary keys. */
export function LegalLinks(props: { terms: string; privacy: string; color?: string }) {
  const { getDico } = useDictionary();
  const { color } = props;
  return (
    <PrimaryText color={color} style={styles.line}>
      <LegalLink color={color} onPress={openTerms}>
        {getDico(props.terms)}
      </LegalLink>
      {'  ·  '}
      <LegalLink color={color} onPress={openPrivacy}>
        {getDico(props.privacy)}
      </LegalLink>
    </PrimaryText>
  );
}

const styles = StyleSheet.create({ line: { fontSize: 12, lineHeight: 24, textAlign: 'center' } });
