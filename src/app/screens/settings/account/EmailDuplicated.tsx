/*
 * Tells the member that the address just asked for is in use, and offers two ways on: log out, or
 * contact the service through a link inside the text. The address arrives as a route parameter and
 * appears in the title, which gets an empty text when there is none. The arrow goes back to the
 * form.
 */
import { use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { ActionButton } from '@/app/components/buttons/ActionButton';
import { IconInBox } from '@/app/components/containers';
import { PanelCard, PanelText } from '@/app/components/frames/Panel';
import { StepForm } from '@/app/components/frames/StepForm';
import { Span } from '@/app/components/text';
import { splitTitleBold } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconLockMyProfile } from '@/app/icons/settings';
import { MainContext } from '@/app/modals/main/MainContext';
import type { ScreenProps } from '@/app/navigation/routes';
import { asyncLogout } from '@/app/service/log-out';
import { SPACING, STYLES } from '@/app/theme';

/** The address that the member wanted belongs to another account. */
export function EmailDuplicated({ navigation, route }: ScreenProps<'EmailDuplicated'>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { showModal } = use(MainContext);
  const [isLeaving, setIsLeaving] = useState(false);
  // The translation itself marks which words are the link, so each language can place them freely.
  // Split into 'Not yours? ', 'Write to us' and ' today', the second part becomes the link and the
  // rest is plain text. If there is no second part, no link is drawn; further parts are all kept
  // in after.
  const [before, link, ...after] = splitTitleBold(
    getDico('this_is_your_email_but_not_your_account'),
  );

  function logout() {
    // Set before the logout starts, so the button shows at once that it is busy. The logout is not
    // awaited, as nothing here depends on its end.
    setIsLeaving(true);
    void asyncLogout(dispatch);
  }

  return (
    <StepForm
      getDico={getDico}
      goBack={() => navigation.goBack()}
      icon={
        <IconInBox color={STYLES.CRIMSON_050}>
          <IconLockMyProfile color={STYLES.CRIMSON_500} height={24} width={21} />
        </IconInBox>
      }
      title={getDico('email_is_already_in_use', { email: route.params?.email ?? '' })}
    >
      <PanelCard style={styles.card} testID="screen-email-duplicated">
        <PanelText fontFamily={STYLES.FONT_WORKSANS_SB}>
          {getDico('this_email_is_already_in_use_by_another_account')}
        </PanelText>
        <PanelText>{getDico('email_in_used_content')}</PanelText>
        <ActionButton isBusy={isLeaving} label="logout" onPress={logout} />
        <Span size={12} textAlign="center">
          {before}
          {link && (
            <Span
              color={STYLES.GREEN_600}
              onPress={() => showModal('contactServices')}
              role="link"
              size={12}
              textDecorationLine="underline"
            >
              {link}
            </Span>
          )}
          {after}
        </Span>
      </PanelCard>
    </StepForm>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: SPACING.SPACE_24 } });
