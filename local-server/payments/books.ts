import { randomBytes } from 'node:crypto';

import type { Member } from '../world/member';
import type { Pack, Plan } from './price-list';

export interface Intent {
  id: string;
  secret: string;
  member: Member;
  item: Plan | Pack;
  /** 0 only saves the card. */
  amount: number;
  promoCode: string;
  status: 'requires_payment_method' | 'requires_action' | 'succeeded' | 'canceled';
  /** The app has said that the card is about to be charged. */
  isAnnounced: boolean;
  /** Why the bank said no. */
  refusal?: object;
}

interface Sale {
  uuid: number;
  item: Plan | Pack;
  amount: number;
  at: Date;
}

/** Who is about to pay for what, and who has paid. Nothing is handed over but through `settle`. */
export class Books {
  readonly intents = new Map<string, Intent>();
  readonly sales: Sale[] = [];
  /** Codes that gave something without a payment, as "uuid code". */
  readonly redeemed = new Set<string>();

  open(fields: Pick<Intent, 'member' | 'item' | 'amount' | 'promoCode'>): Intent {
    const isSetup = fields.amount === 0;
    const id = `${isSetup ? 'seti' : 'pi'}_${randomBytes(8).toString('hex')}`;
    const secret = `${id}_secret_${randomBytes(12).toString('hex')}`;
    const status = 'requires_payment_method';
    const intent: Intent = { ...fields, id, secret, status, isAnnounced: isSetup };
    this.intents.set(id, intent);
    return intent;
  }

  settle(intent: Intent) {
    const { member, item, amount } = intent;
    intent.status = 'succeeded';
    this.sales.push({ uuid: member.uuid, item, amount, at: new Date() });
    if ('group' in item) return HAND_OVER[item.group](member, item.count);
    member.premium = true;
    member.elite = Boolean(item.isElite);
    delete member.account.unsubscribed;
  }

  /** What a member was charged, the oldest first. */
  chargesOf = ({ uuid }: Member) =>
    this.sales.filter((sale) => sale.uuid === uuid && sale.amount).map(({ amount }) => amount);

  hasBought = ({ uuid }: Member, item: Plan | Pack) =>
    this.sales.some((sale) => sale.uuid === uuid && sale.item === item);

  /** The pass that the member bought last. */
  passOf({ uuid }: Member) {
    const sale = this.sales.findLast((one) => one.uuid === uuid && 'months' in one.item);
    const plan = sale?.item as Plan;
    return sale && { planId: plan.id, months: plan.months, boughtAt: sale.at };
  }

  priceFor(member: Member, item: Plan | Pack) {
    const isReduced = 'discount' in item && !this.hasBought(member, item);
    return isReduced ? Math.floor(item.price * (100 - Number(item.discount))) / 100 : item.price;
  }
}

const HAND_OVER: Record<Pack['group'], (member: Member, count: number) => unknown> = {
  boost_profile: (member, count) => (member.boostsLeft += count),
  super_invitation: (member, count) => (member.superInvitationsLeft += count),
  back_profile: (member, count) =>
    (member.secondChancesLeft = (member.secondChancesLeft ?? 0) + count),
  incognito: (member, count) => (member.incognitoMonths = (member.incognitoMonths ?? 0) + count),
};
