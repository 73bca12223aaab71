/*
 * Narrows the shared `modalData` to one modal: the null after each report and the reports of other
 * modals change it too, but cause no call.
 */
import { use } from 'react';

import { useOnChange } from '@/app/hooks/use-on-change';

import type { ModalReports } from '../contracts';
import { MainContext } from './MainContext';

/** Calls back once for each report of this modal. */
export function useModalEvent<Name extends keyof ModalReports>(
  name: Name,
  onReport: (data: ModalReports[Name]) => void,
) {
  const { modalData } = use(MainContext);
  useOnChange(modalData, () => {
    if (modalData?.modal === name) onReport(modalData.data as ModalReports[Name]);
  });
}
