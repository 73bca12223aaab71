/*
 * Runs both ways of loading a GIF by id against a stubbed axios adapter, so no request leaves the
 * machine. Each loader must turn a 404 into an empty list and let a 500 through as an error.
 */
import axios, { AxiosError, type AxiosResponse } from 'axios';

import { getGifById, getGifsById } from './gif-requests';

const known = { id: 'a/b', images: {} };

/** The service knows one GIF and is out of order for the id "broken". */
beforeEach(() => {
  axios.defaults.adapter = async (config) => {
    const id = config.params.ids ?? decodeURIComponent(config.url!.split('/gifs/')[1]);
    const status = { [known.id]: 200, broken: 500 }[id as string] ?? 404;
    const response = { status, config, data: { data: known } } as AxiosResponse;
    if (status === 200) return response;
    // Axios leaves judging the status to its adapters, so this one has to throw by itself.
    throw new AxiosError('', '', config, null, response);
  };
});

test.each([[getGifById], [(id: string) => getGifsById([id])]])(
  'a GIF that the service has lost is none, a service out of order is a failure',
  async (load) => {
    expect(await load(known.id)).toEqual(known);
    expect(await load('lost')).toEqual([]);
    await expect(load('broken')).rejects.toThrow(AxiosError);
  },
);
