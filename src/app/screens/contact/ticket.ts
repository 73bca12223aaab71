import { report, type TicketCategory } from '@dmrdev/valtry';
import type { OptionId } from '@/app/components/fields/choices/choosing';
import { isEmail } from '@/app/helpers/validators';
import { device, deviceOS } from '@/platform/device';
import { getScreenSize } from '@/platform/screen';

export type TicketValues = {
  /** The name and address of a sender who isn't signed in. */
  login?: string;
  email?: string;
  category?: OptionId;
  body?: string;
  captcha?: string;
};

/** The row that asks a member to choose. */
export const NO_TOPIC = 'default';

export const validateMemberTicket = ({ category, body }: TicketValues) => ({
  category: !category || category === NO_TOPIC ? 'error_choose_option_contact_service' : '',
  body: body?.trim() ? '' : 'content_is_required',
});

const NAME = /^[\p{L}\p{M} .'’-]+$/u;

export function validateVisitorTicket({ login = '', email = '', category, body }: TicketValues) {
  const nameError = NAME.test(login) ? '' : 'name_not_valid';
  const emailError = isEmail(email.trim()) ? '' : 'error_email_is_not_valid';
  return {
    login: login.trim() ? nameError : 'name_is_required',
    email: email.trim() ? emailError : 'email_is_required',
    category: category ? '' : 'category_is_required',
    body: body?.trim() ? '' : 'desc_is_required',
  };
}

/** What helps customer service to understand a fault. */
async function describeDevice(xmppConnected?: boolean) {
  const { width, height } = getScreenSize();
  return JSON.stringify({
    appVersion: device.version || undefined,
    xmppConnected,
    screenHeight: height,
    screenWidth: width,
    isMobile: true,
    vendor: device.brand,
    model: device.model,
    os: deviceOS,
    osVersion: device.osVersion,
    userAgent: await device.getUserAgent().catch(report('naming the browser', '')),
  });
}

/** The ticket without its picture. `xmppConnected` is known of members only. */
export async function buildTicket(
  { login, email, category, body, captcha }: TicketValues,
  topics: TicketCategory[],
  xmppConnected?: boolean,
) {
  return {
    ...(login && { login: login.trim(), email: email?.trim() }),
    category,
    subject: topics.find(({ id }) => String(id) === String(category))?.name ?? '',
    app: `app-${deviceOS}-${device.version}`,
    device: `app-${deviceOS}-${device.apiLevel}`,
    ...(captcha && { captchaToken: captcha }),
    body: `${body}\r\nAdditional Info: ${await describeDevice(xmppConnected)}`,
  };
}
