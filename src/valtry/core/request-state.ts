/** The slice of one request of the table. */
export interface RequestApiState<Data = unknown> {
  isFetching: boolean;
  data: Data | null;
  error: string;
  errorCode: number;
  success: boolean;
  dateError: string;
  dataFetching: unknown;
  hasMore: boolean;
  sort: string;
  filter: string;
  /** The last data came in real time and goes before the data held. */
  newfeed: boolean;
}

export const initialRequestApiState: RequestApiState<never> = {
  isFetching: false,
  data: null,
  error: '',
  errorCode: 0,
  success: false,
  dateError: '',
  dataFetching: null,
  hasMore: false,
  sort: '',
  filter: '',
  newfeed: false,
};
