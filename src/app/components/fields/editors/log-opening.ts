/*
 * Reports to analytics which field's editor was opened, without waiting for the outcome.
 */
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';

export const logEditorOpened = (field: { name: string } | { fieldName: string }) =>
  void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.OPEN_EDIT_FIELD, field);
