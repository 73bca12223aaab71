import { submitAnonymousCustomerService } from '@dmrdev/valtry';
import { Error } from '@/app/components/Error';
import { PickerBordered } from '@/app/components/fields/pickers/PickerBordered';
import { Field } from '@/app/forms/Field';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { isIos } from '@/app/helpers/screen';
import { useLater } from '@/app/hooks/use-later';
import { IconServiceClient } from '@/app/icons/verification';
import type { ScreenProps } from '@/app/navigation/routes';

import { buildTicket, validateVisitorTicket, type TicketValues } from './ticket';
import { TicketInput, TicketPage } from './TicketPage';
import { useTicket } from './use-ticket';

/** On iOS the server's words show over the page before it leaves; elsewhere once it has left. */
const MESSAGE_DELAY = isIos ? 0 : 1000;
const LEAVE_DELAY = isIos ? 1000 : 0;

interface ContactProps extends Partial<ScreenProps<'Contact'>> {
  /** Where it isn't a screen of its own. */
  goBack?: () => void;
}

function VisitorForm({ goBack, navigation, ...form }: ContactProps & FormProps<TicketValues>) {
  const later = useLater();
  const leave = () => (goBack ? goBack() : navigation?.goBack());
  const { topics, submit, ...status } = useTicket(form, () => later(leave, LEAVE_DELAY), true);
  const send = submit(async (values) =>
    submitAnonymousCustomerService(await buildTicket(values, topics), MESSAGE_DELAY),
  );

  // An outline says enough of an empty field, but not of what is wrong with a filled one.
  const explain = (name: 'login' | 'email') =>
    form.touched[name] && form.values[name] && form.errors[name] ? (
      <Error containerStyle={{ marginTop: 0 }} text={form.errors[name]} />
    ) : null;

  return (
    <TicketPage
      {...status}
      barTitle="contact_us"
      onLeave={leave}
      onSend={send}
      sign={<IconServiceClient />}
      testID="screen-contact"
      title="write_to_us"
    >
      <TicketInput name="login" placeholder="full_name" testID="field-contact-name" />
      {explain('login')}
      <TicketInput name="email" placeholder="email" testID="field-contact-email" />
      {explain('email')}
      <Field
        component={PickerBordered}
        data={topics}
        itemsTestID="picker-sc-category-item"
        name="category"
        testID="picker-sc-category"
      />
      <TicketInput name="body" placeholder="write_your_comment" testID="field-contact-message" />
    </TicketPage>
  );
}

/** Lets somebody who isn't signed in write to customer service. */
export const Contact = Form<TicketValues, ContactProps>({
  form: 'Contact',
  validate: validateVisitorTicket,
})(VisitorForm);
