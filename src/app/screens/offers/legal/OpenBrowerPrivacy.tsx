import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { BaseText } from '@/app/components/text';
import type { NAME_PRODUCTONS } from '@/app/constants/tables';
import { splitTitleBold } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import { STYLES } from '@/app/theme';

import { isPrivacyPage, isTermsPage, linkCgu, linkPrivacy, splitAtAddresses } from './addresses';
import { WebviewModal } from './WebviewModal';

export type ProductKind = keyof typeof NAME_PRODUCTONS;

const SENTENCES: Record<ProductKind, string> = {
  INCOGNITO_MODE: 'legal_text_1_for_the_production',
  BACK_PROFILE: 'legal_text_3_for_the_production',
  SUPER_INVITATION: 'legal_text_4_for_the_production',
  BOOST_PROFILE: 'legal_text_5_for_the_production',
};

interface OpenBrowerPrivacyProps {
  nameProduction?: ProductKind;
  /** The sentence where there is no product. */
  defaultKey?: string;
  customStyleText?: StyleProp<TextStyle>;
  customLinkStyle?: StyleProp<TextStyle>;
  styleWrap?: StyleProp<ViewStyle>;
  /** The pages open in a window of the app: iOS shows no browser over a sheet. */
  openFromModal?: boolean;
}

/** What a buyer agrees to, with links to the terms and the privacy policy. */
export function OpenBrowerPrivacy(props: OpenBrowerPrivacyProps) {
  const { nameProduction, defaultKey, customStyleText, customLinkStyle } = props;
  const { getDico } = useDictionary();
  const [shownPage, setShownPage] = useState('');
  const open = props.openFromModal ? setShownPage : openLinkInappbrowser;
  const key = nameProduction
    ? SENTENCES[nameProduction]
    : defaultKey || 'by_continuing_you_agree_to_our_cgu_and_privacy';

  function nameOf(address: string) {
    if (isPrivacyPage(address)) return getDico('privacy_policy');
    if (!isTermsPage(address)) return '';
    return getDico(nameProduction ? 'legal_text_2_for_the_production' : 'title_bold_cgu');
  }

  const withLinks = (text: string) =>
    splitAtAddresses(text).map((piece, index) =>
      index % 2 ? (
        <BaseText
          key={index}
          onPress={() => open(piece)}
          role="link"
          style={[customLinkStyle, styles.link]}
        >
          {nameOf(piece)}
        </BaseText>
      ) : (
        piece
      ),
    );

  return (
    <View style={props.styleWrap}>
      <BaseText style={[styles.text, customStyleText]}>
        {splitTitleBold(getDico(key, { linkCgu, linkPrivacy })).map((piece, index) => (
          <BaseText key={index} style={index === 1 && styles.bold}>
            {withLinks(piece)}
          </BaseText>
        ))}
      </BaseText>
      {props.openFromModal && (
        <WebviewModal onDismiss={() => setShownPage('')} uri={shownPage} visible={!!shownPage} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: {
    fontSize: 14,
    lineHeight: 24,
    textAlign: 'center',
    fontFamily: STYLES.FONT_MONTSERRAT_R,
    color: STYLES.WHITE,
  },
  bold: { fontFamily: STYLES.FONT_WORKSANS_SB },
  link: { textDecorationLine: 'underline' },
});
