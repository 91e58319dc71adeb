import { isConnected } from '@kelvra/platform';
import { isUnanswered } from '@/services/request/isUnanswered';

/** What a person is told while nobody knows whether the service has done it. */
export const unknownOutcome = '网络异常，可能已提交成功，请先确认';

/** Awaits one request of a chain. */
export type Step = <Value>(pending: Promise<Value>) => Promise<Value>;

export type Outcome<Result> =
  | { status: 'done'; result: Result }
  | { status: 'refused'; error: unknown }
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
  const step: Step = async (pending) => {
    preparing += 1;
    const value = await pending;
    preparing -= 1;
    return value;
  };
  try {
    return { status: 'done', result: await task(step) };
  } catch (error) {
    const mayBeDone = !isRepeatable && !preparing && isUnanswered(error) && (await wasConnected);
    if (!mayBeDone) return { status: 'refused', error };
    if (!find) onUnknown();
    for (let tries = 1; ; tries += 1) {
      if (!find) {
        if (await refresh()) return { status: 'unknown' };
      } else {
        try {
          const found = await find();
          return found ? { status: 'done', ...found } : { status: 'refused', error };
        } catch {
          if (tries === 1) onUnknown();
        }
      }
      if (!isWaitedFor()) return { status: 'unknown' };
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
}
