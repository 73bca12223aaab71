/*
 * Shows the kit's text components, mostly with one and the same sentence so that their styles can
 * be compared. The plain ones are looked up in the kit by name and drawn in two loops; those that
 * need props of their own, such as markup, links or a warning, follow one by one.
 */
import { View } from 'react-native';

import * as kit from '../../components';
import { ReadMoreText } from '../../components/ReadMoreText';
import { useDictionary } from '../../hooks/use-dictionary';
import { STYLES } from '../../theme';
import { Piece } from '../Piece';

/**
 * `as const` keeps each name a literal, so `kit[name]` is type-checked and a component renamed in
 * the kit shows up here as a type error. The order is the order on the page.
 */
const names = [
  'PrimaryText',
  'P',
  'Span',
  'Name',
  'SubName',
  'Heading',
  'MenuText',
  'SubMenuText',
  'Label',
  'ErrorMsg',
  'BtnText',
  'BtnTextGreen',
  'BtnTextRed',
  'BtnTextGray',
] as const;
/**
 * Kept apart from `names` because these are drawn on a green ground instead of the page's own.
 */
const onColour = ['StyledText', 'BtnTextWhite', 'ModalTitle'] as const;

export function Texts() {
  const { getDico } = useDictionary();
  const sentence = getDico('you_can_login_with_new_password');
  return (
    <>
      {names.map((name) => {
        // The capital letter matters: JSX takes a tag in lower case for a built-in element and
        // would not use the variable.
        const Text = kit[name];
        return (
          <Piece key={name} name={name}>
            <Text>{sentence}</Text>
          </Piece>
        );
      })}
      {onColour.map((name) => {
        const Text = kit[name];
        return (
          <Piece key={name} name={name} style={{ padding: 12, backgroundColor: STYLES.GREEN_500 }}>
            <Text>{sentence}</Text>
          </Piece>
        );
      })}
      <Piece name="isBlur">
        <kit.PrimaryText isBlur>{sentence}</kit.PrimaryText>
      </Piece>
      <Piece name="TextRenderer">
        <kit.TextRenderer
          boldTextProps={{ fontFamily: STYLES.FONT_WORKSANS_B, color: STYLES.GREEN_600 }}
        >
          {`${getDico('my_profile')} <b>${getDico('need_help')}</b><br/>${sentence}`}
        </kit.TextRenderer>
      </Piece>
      <Piece name="LinksInText" style={{ padding: 12, backgroundColor: STYLES.GREEN_500 }}>
        <kit.LinksInText
          text={`${sentence} <a href='/main/notifications'>${getDico('login')}</a>.`}
        />
      </Piece>
      <Piece name="ReadMoreText" style={{ padding: 12, backgroundColor: STYLES.GREEN_500 }}>
        <ReadMoreText textDisplayed={`${sentence} `.repeat(8)} />
      </Piece>
      <Piece name="Link">
        <kit.Link text={getDico('forgot_password')} textDecorationLine="underline" />
      </Piece>
      <Piece name="Error">
        <View>
          <kit.Error text="error_email_is_not_valid" />
          <kit.Error isWarning text="error_email_is_not_valid" />
        </View>
      </Piece>
    </>
  );
}
