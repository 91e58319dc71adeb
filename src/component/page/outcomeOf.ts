import { isConnected } from '@kelvra/platform';
import { isUnanswered } from '@/services/request/isUnanswered';
import { isSessionRefused } from '@/services/session/baseRequest';

/** What a person is told while nobody knows whether the service has done it. */
export const unknownOutcome = '网络异常，可能已提交成功，请先确认';

/**
 * Awaits one request of a chain. A request that takes something away, which a later one replaces, gives its `find`:
 * then a lost response doesn't end the chain halfway.
 */
export type Step = <Value>(pending: Promise<Value>, find?: Find<Value>) => Promise<Value>;

export type Outcome<Result> =
  | { status: 'done'; result: Result }
  /** Half done: a step with a `find` has changed something all the same. */
  | { status: 'refused'; error: unknown; isHalfDone?: true }
  /** The service may have done it. */
  | { status: 'unknown' };

/** Looks up what a write has done: its result, or nothing when the service knows of none. */
export type Find<Result> = () => Promise<{ result: Result } | undefined>;

interface Inquiry<Result> {
  /** Doing it twice does no harm, so no response counts as a failure. */
  isRepeatable?: boolean;
  find?: Find<Result>;
  /** Loads again what the open pages show. Resolves with whether it arrived. */
  refresh(): Promise<boolean>;
  isWaitedFor(): boolean;
  /** Called once, when the service can't say yet either. */
  onUnknown(): void;
}

/** Milliseconds between two questions about a write that got no response. */
const pause = 3000;

/**
 * Runs a task that changes something in the service, and tells what became of it. Without a response it asks the
 * service, or lets the open pages load again, until that succeeds: only then may the person repeat the task.
 */
export async function outcomeOf<Result>(
  task: (step: Step) => Promise<Result>,
  { isRepeatable, find, refresh, isWaitedFor, onUnknown }: Inquiry<Result>,
): Promise<Outcome<Result>> {
  const wasConnected = isConnected();
  let preparing = 0;
  let isHalfDone: true | undefined;
  const step: Step = async (pending, findStep) => {
    preparing += 1;
    const value = await (findStep ? settled(pending, findStep) : pending);
    preparing -= 1;
    return value;
  };
  async function settled<Value>(pending: Promise<Value>, findStep: Find<Value>): Promise<Value> {
    // Also after the page has closed: what the service may have taken away has to be replaced.
    const inquiry = { find: findStep, refresh, isWaitedFor: () => true, onUnknown };
    const outcome = await outcomeOf(() => pending, inquiry);
    if (outcome.status === 'done') {
      isHalfDone = true;
      return outcome.result;
    }
    throw outcome.status === 'refused' ? outcome.error : new Error('Nobody waits for it');
  }
  try {
    return { status: 'done', result: await task(step) };
  } catch (error) {
    const mayBeDone = !isRepeatable && !preparing && isUnanswered(error) && (await wasConnected);
    if (!mayBeDone) return { status: 'refused', error, isHalfDone };
    if (!find) onUnknown();
    for (let tries = 1; ; tries += 1) {
      if (!find) {
        if (await refresh()) return { status: 'unknown' };
      } else {
        try {
          const found = await find();
          return found ? { status: 'done', ...found } : { status: 'refused', error, isHalfDone };
        } catch {
          if (tries === 1) onUnknown();
        }
      }
      // Of an ended session, each question would open the log-in once more.
      do {
        if (!isWaitedFor()) return { status: 'unknown' };
        await new Promise((resolve) => setTimeout(resolve, pause));
      } while (isSessionRefused());
    }
  }
}
