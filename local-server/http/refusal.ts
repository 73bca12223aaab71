/** Thrown by a handler that says no; the client gets `{ errors: [{ message, name }] }`. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

export const refusalBody = (status: number, message: string) => ({
  errors: [{ message, name: `ERROR_${status}` }],
});
