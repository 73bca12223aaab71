// An event carries the answer of its request: its listener knows the shape.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Listener = (payload: any) => void;

/** The platform's emitter of named events. */
export interface DeviceEvents {
  emit(name: string, payload?: unknown): void;
  addListener(name: string, listener: Listener): { remove(): void };
}

/** Tells mounted screens, at the moment of an answer, that a request succeeded or failed. */
export class SharedEmitter {
  constructor(private readonly events: DeviceEvents) {}

  fireEvent(name: string, payload?: unknown) {
    this.events.emit(name, payload);
  }

  /** Returns the function that ends the subscription. */
  subscribe(name: string, listener: Listener): () => void {
    const subscription = this.events.addListener(name, listener);
    return () => subscription.remove();
  }
}
