/**
 * Types the part of the XMPP library that the realtime code uses. `client` takes the options and
 * gives a `Client`; `connect` and then `open` bring it online, elements built with `xml` go out
 * through `send` or `iqCaller.request`, and what comes in reaches the listeners as an `Element`.
 */
declare module '@xmpp/client' {
  export class Element {
    name: string;
    attrs: Record<string, string | undefined>;
    children: (Element | string)[];
    is(name: string, xmlns?: string): boolean;
    getChild(name: string, xmlns?: string): Element | undefined;
    getChildText(name: string, xmlns?: string): string | null;
    getChildElements(): Element[];
    remove(name: string): Element;
    text(): string;
    toString(): string;
  }

  type Attributes = Record<string, string | undefined>;
  type Child = Element | string | undefined;

  export function xml(name: string, attributes?: Attributes | null, ...children: Child[]): Element;

  interface Credentials {
    username: string;
    password: string;
  }

  interface Options {
    service: string;
    domain: string;
    resource?: string;
    credentials: (
      authenticate: (credentials: Credentials, mechanism: string) => Promise<void>,
    ) => Promise<void>;
    userAgent: Element;
    timeout?: number;
  }

  export interface Client {
    /** Milliseconds for each step of opening and closing. */
    timeout: number;
    options: Options;
    connect(service: string): Promise<unknown>;
    open(options: { domain: string }): Promise<unknown>;
    stop(): Promise<unknown>;
    send(element: Element): Promise<void>;
    prependListener(event: 'element', listener: (element: Element) => void): void;
    on(event: 'error', listener: (error: Error) => void): void;
    on(event: 'disconnect' | 'online', listener: () => void): void;
    emit(event: 'error', error: Error): void;
    /**
     * Declared as a plain member, so that `createClient` can put a wrapper in its place that turns
     * a throw into an `error` event.
     */
    _onData(data: string): void;
    iqCaller: {
      request(iq: Element, timeout?: number): Promise<Element>;
      /**
       * Requests that still wait for a reply; `leave` rejects them through `reject`.
       */
      handlers: Map<string, { promise: Promise<Element>; reject: (error: Error) => void }>;
    };
    reconnect: { stop(): void };
  }

  export function client(options: Options): Client;
}
