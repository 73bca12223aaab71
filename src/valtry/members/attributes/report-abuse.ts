import { attributeTable, forEveryone, numbered } from './table';

/** Why a member reports another; the commonest reasons first, "other" last. */
export const ReportAbuse = attributeTable(
  numbered('report_abuse_#_pid', [14, 15, 12, 9, 10, 13, 8, 1, 2, 6]),
  forEveryone,
);
