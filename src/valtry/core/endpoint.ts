export interface Endpoint {
  method: 'get' | 'post' | 'put' | 'delete';
  /** A path with `{{name}}` variables; its prefix chooses the server. */
  url: string;
  /** Entries on one page. */
  size?: number;
  timelimit?: number;
  contentType?: string;
  /** What the slice of the answer holds before the first one. */
  initData?: Record<string, unknown>;
}

const withMethod =
  (method: Endpoint['method']) =>
  <Options extends Omit<Endpoint, 'method' | 'url'>>(url: string, options?: Options) =>
    ({ method, url, ...options }) as { method: Endpoint['method']; url: string } & Options;

export const get = withMethod('get');
export const post = withMethod('post');
export const put = withMethod('put');
export const remove = withMethod('delete');
