interface AnyAction {
  type: string;
}

type AnyCreator = ((...args: never[]) => AnyAction) & { readonly type: string };
/** What a case listens to: action creators, or the bare type where nothing of the action is read. */
type Source = AnyCreator | string;
type ActionOf<From> = From extends AnyCreator ? ReturnType<From> : AnyAction;
type OneOrMore<Item> = Item | readonly Item[];

export interface Slice<State> {
  (state: State | undefined, action: AnyAction): State;
  /** Whether an action of this type can change it. */
  heeds(type: string): boolean;
  /** Lays fields over the slice. */
  on<const From extends Source>(
    sources: OneOrMore<From>,
    change: Partial<State> | ((action: ActionOf<From>, state: State) => Partial<State>),
  ): Slice<State>;
  /** Gives the whole new slice, or the very same one when nothing changes. */
  become<const From extends Source>(
    sources: OneOrMore<From>,
    next: (state: State, action: ActionOf<From>) => State,
  ): Slice<State>;
  /** Brings the initial value back. */
  reset(...sources: Source[]): Slice<State>;
}

type Case<State> = (state: State, action: never) => State;

const typesOf = (sources: OneOrMore<Source>) =>
  [sources].flat().map((source) => (typeof source === 'string' ? source : source.type));

/**
 * A reducer written as a table: the initial value, then what each action changes. A later case
 * takes the place of an earlier one for the same action; any other action returns the same object.
 */
export function slice<State>(initial: State): Slice<State> {
  const cases = new Map<string, Case<State>>();

  const reduce = (state: State = initial, action: AnyAction) => {
    const change = cases.get(action.type);
    return change ? change(state, action as never) : state;
  };

  const self: Slice<State> = Object.assign(reduce, {
    heeds: (type: string) => cases.has(type),
    on(sources: OneOrMore<Source>, change: object) {
      return self.become(sources, (state, action) => ({
        ...state,
        ...(typeof change === 'function' ? change(action, state) : change),
      }));
    },
    become(sources: OneOrMore<Source>, next: Case<State>) {
      for (const type of typesOf(sources)) cases.set(type, next);
      return self;
    },
    reset(...sources: Source[]) {
      return self.become(sources, () => initial);
    },
  });
  return self;
}
