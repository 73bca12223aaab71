/*
 * Shows the page headers in their variants: title only, title on the left, another icon, own
 * content in the middle and on the right. The handlers are empty, so pressing them goes nowhere.
 */
import * as kit from '../../components';
import { useDictionary } from '../../hooks/use-dictionary';
import { Piece, Screen } from '../Piece';

export function Headers() {
  const { getDico } = useDictionary();
  // The `right={null}` below differs from leaving `right` out: a default parameter replaces
  // undefined but not null.
  return (
    <>
      <Piece name="DefaultHeader" style={{ gap: 12 }}>
        <kit.DefaultHeader title={getDico('settings')} />
        <kit.DefaultHeader leftTitle title={getDico('you_can_login_with_new_password')} />
        <kit.DefaultHeader nameIconAntDesign="close" right={null} title={getDico('settings')} />
        <kit.DefaultHeader
          middle={<kit.Name>{getDico('my_profile')}</kit.Name>}
          right={<kit.AnimatedRocket isBoost />}
        />
      </Piece>
      <Piece name="HeaderMyProfile">
        <kit.HeaderMyProfile />
      </Piece>
      <Screen name="HelpHeader">
        <kit.HelpHeader goBack={() => {}} isHelpIcon>
          <kit.P>{getDico('need_help')}</kit.P>
        </kit.HelpHeader>
      </Screen>
      <Screen name="HelpHeader, closeAction">
        <kit.HelpHeader closeAction={() => {}} />
      </Screen>
    </>
  );
}
