/*
 * Loads the support categories and the published testimonies, and sends new messages and stories.
 * Both loaders turn anything but an array into an empty list, so an unexpected reply ends as no
 * entries instead of an error.
 */
import { put } from 'redux-saga/effects';

import { buildList } from '../core/build-list';
import { getData, setReduxData } from '../core/request-actions';
import type { WorkerStep } from '../core/state/worker-step';
import { Testimony, TicketCategory } from './records';

export const getTicketCategories = () =>
  getData('ticketCategory', {
    *onSuccessHook({ CONTENT }): WorkerStep {
      const entries = CONTENT?.CATEGORIES?.category;
      const data = Array.isArray(entries)
        ? buildList(
            'categories',
            entries,
            (entry) => new TicketCategory(entry),
            ({ id }) => id,
          )
        : [];
      // The same array goes under both names, as the type of the slice has data and categories.
      yield put(setReduxData('ticketCategory', { data, categories: data }));
    },
  });

/** Sends a message to the service; also for somebody who isn't signed in. */
export const submitAnonymousCustomerService = (payload: object, timeDelayShowMsg?: number) =>
  getData('ticket', { payload, isForm: true, resetAfter: true, timeDelayShowMsg });
export const submitCustomerService = (payload: object) => submitAnonymousCustomerService(payload);

export const getTestimonies = (pageNumber: number) =>
  getData('getTestimony', {
    uriQueries: { page: pageNumber },
    adds: true,
    *onSuccessHook(reply): WorkerStep {
      const testimony = Array.isArray(reply)
        ? buildList(
            'testimonies',
            reply,
            (entry) => new Testimony(entry),
            ({ id }) => id,
          )
        : [];
      // A single entry is enough to expect another page; only an empty list ends the loading.
      // After three filled pages, an empty fourth gives false.
      const hasMoreToLoad = testimony.length > 0;
      yield put(setReduxData('getTestimony', { testimony, data: testimony, hasMoreToLoad }));
    },
  });
export const postTestimonies = (payload: object) => getData('postTestimony', { payload });
