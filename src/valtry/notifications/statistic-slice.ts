import { sameId } from '../core/state/ids';
import { done } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import { statisticResults as results, type Counter, type Statistic } from './statistic-actions';

type Move = ReturnType<typeof results.update>;

interface StatisticState {
  isFetching: boolean;
  /** The last that the server told. What it hasn't told yet is missing, and isn't 0. */
  statistic: Statistic;
  /** Since the counters were last asked for: an answer that is on its way may not know of them. */
  moves: Move[];
  data: null;
  error: string;
}

const noCounters: StatisticState = {
  isFetching: false,
  statistic: {},
  moves: [],
  data: null,
  error: '',
};

const count = (statistic: Statistic, key: Counter) => Number(statistic[key]) || 0;

/** `message` counts conversations, not messages: each thread once. */
function moveMessages(statistic: Statistic, increase?: boolean, threadId?: number): Statistic {
  const message = count(statistic, 'message');
  if (!threadId) return { ...statistic, message: increase ? message + 1 : message };
  const threads = statistic.threadIds ?? [];
  const others = threads.filter((id) => !sameId(id, threadId));
  const isCounted = others.length < threads.length;
  return increase
    ? { ...statistic, message: isCounted ? message : message + 1, threadIds: [...others, threadId] }
    : {
        ...statistic,
        message: isCounted ? Math.max(0, message - 1) : message,
        threadIds: others,
      };
}

function move(statistic: Statistic, { key, increase, threadId }: Move): Statistic {
  if (key === 'message') return moveMessages(statistic, increase, threadId);
  const current = count(statistic, key);
  if (increase) return { ...statistic, [key]: current + 1 };
  // Service messages are read one by one; any other badge is cleared by a look at its list.
  return { ...statistic, [key]: key === 'messageService' ? Math.max(0, current - 1) : 0 };
}

/** Whether it changes nothing where the server has counted it already. */
const isRepeatable = ({ key, increase, threadId }: Move) =>
  key === 'message' ? Boolean(threadId) : !increase && key !== 'messageService';

export const statistic = slice(noCounters)
  .on(results.attempt, { isFetching: true, moves: [] })
  .on(results.success, ({ data, keepField = [] }, { statistic: held, moves }) => ({
    ...done,
    statistic: moves
      .filter(({ key }) => !keepField.includes(key))
      .reduce(move, {
        ...data,
        ...Object.fromEntries(keepField.map((key) => [key, held[key] ?? 0])),
      }),
  }))
  .on(results.fail, ({ error }) => ({ error, isFetching: false }))
  .on(results.update, (moved, { statistic: held, moves }) => ({
    ...done,
    statistic: move(held, moved),
    moves: isRepeatable(moved) ? [...moves, moved] : moves.filter(({ key }) => key !== moved.key),
  }))
  .reset(results.reset);
