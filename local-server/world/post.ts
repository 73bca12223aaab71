/** Carries what the server says to a member's connected devices. */
export interface Post {
  /** An event of the service: an invitation, an answer, a change of rights. */
  event(to: number, event: object): void;
  /** A chat message that came in over REST, or that the server wrote itself. */
  chat(message: {
    from: number;
    to: number;
    threadId: number;
    json: object;
    resource?: string;
  }): void;
  /** An order to the app, such as `force_logout`. */
  control(to: number, order: { type: string; [field: string]: unknown }): void;
}

/** Until the chat server runs. */
export const nobodyListens: Post = { event() {}, chat() {}, control() {} };
