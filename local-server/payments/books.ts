import { randomBytes } from 'node:crypto';

import type { Member } from '../world/member';
import { DAY, utc } from '../world/time';
import { toCurrency } from './currency';
import { INCLUDED, type Pack, type Plan } from './price-list';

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

/** Who is about to pay for what, and who has paid. Nothing is sold but through `settle`. */
export class Books {
  readonly intents = new Map<string, Intent>();
  readonly sales: Sale[] = [];
  /** Codes that gave something without a payment, as "uuid code". */
  readonly redeemed = new Set<string>();
  /** Since when each runs. */
  private readonly dayPasses = new Map<Member, Date>();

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
    const { superInvitations, boosts } = INCLUDED[item.isElite ? 'elite' : 'plus'];
    member.superInvitationsLeft += superInvitations;
    member.boostsLeft += boosts;
    delete member.account.unsubscribed;
    this.dayPasses.delete(member);
    // Another device may be about to pay for a pass, too.
    for (const other of this.intents.values())
      if (other.member === member && 'months' in other.item && other.status !== 'succeeded')
        other.status = 'canceled';
  }

  /** Whoever holds a pass already keeps that one. */
  giveDayPass(member: Member) {
    if (!member.premium) this.dayPasses.set(member, new Date());
    member.premium = true;
  }

  endDayPass(member: Member) {
    if (!this.dayPasses.has(member) || this.periodOf(member).end.getTime() > Date.now()) return;
    this.dayPasses.delete(member);
    member.premium = false;
  }

  cancelPass(member: Member) {
    const now = utc(new Date());
    member.account.unsubscribed = { dateDemande: now, dateConfirmation: now };
  }

  /** Of the pass that a member holds. One that was seeded is always near the end of three months. */
  periodOf(member: Member) {
    const given = this.dayPasses.get(member);
    if (given) return { start: given, end: new Date(given.getTime() + DAY) };
    const { boughtAt: start, months = 0 } = this.passOf(member) ?? {};
    if (!start)
      return { start: new Date(Date.now() - 70 * DAY), end: new Date(Date.now() + 20 * DAY) };
    const end = new Date(start);
    end.setUTCMonth(start.getUTCMonth() + months);
    return { start, end };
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

  /** In the member's currency. */
  priceFor(member: Member, item: Plan | Pack) {
    const isReduced = 'discount' in item && !this.hasBought(member, item);
    const euros = isReduced
      ? Math.floor(item.price * (100 - Number(item.discount))) / 100
      : item.price;
    return toCurrency(member, euros);
  }
}

const HAND_OVER: Record<Pack['group'], (member: Member, count: number) => unknown> = {
  boost_profile: (member, count) => (member.boostsLeft += count),
  super_invitation: (member, count) => (member.superInvitationsLeft += count),
  back_profile: (member, count) =>
    (member.secondChancesLeft = (member.secondChancesLeft ?? 0) + count),
  incognito: (member, count) => (member.incognitoMonths = (member.incognitoMonths ?? 0) + count),
};
