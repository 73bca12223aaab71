/*
 * Confirms the changed password; the login button returns to the `Home` screen already in the
 * stack.
 */
import { TemplateSuccess } from '@/app/components/fields/verification/TemplateSuccess';
import type { ScreenProps } from '@/app/navigation/routes';

export const ChangeNewPasswordSuccess = ({
  navigation,
}: ScreenProps<'ChangeNewPasswordSuccess'>) => (
  <TemplateSuccess goBack={navigation.goBack} onLogin={() => navigation.popTo('Home')} />
);
