const escapePattern = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** The part of the text that matches what was typed, whatever the case; null without a match. */
export const searchData = (typed: string, text: string) =>
  text.match(new RegExp(escapePattern(typed), 'i'));

/** What begins with the typed text comes before what only holds it; else the order stays. */
export const beginningFirst = <Entry>(found: Entry[], begins: (entry: Entry) => boolean) => [
  ...found.filter(begins),
  ...found.filter((entry) => !begins(entry)),
];

/** Campaigns are named such as "Summer (123)"; gives the name and the number. */
export function splitCampaignName(campaign?: string): [name: string, id: number] {
  if (!campaign?.includes('(') || !campaign.includes(')')) return ['', 0];
  const [name, id] = campaign.split('(');
  return [name.trim(), Number(id.replace(')', '')) || 0];
}
