/** One kind of event with its listeners; `on` returns the function that ends the subscription. */
export function createSignal<Value = void>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    on(listener: (value: Value) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    emit: (value: Value) => [...listeners].forEach((listener) => listener(value)),
  };
}
