const QUIET_MS = 500;
/** A page that polls or animates without end must not hold the libraries back for ever. */
const MAX_ROUNDS = 20;
/** Idle periods are longer than a frame only while nothing scrolls or animates. */
const LONG_IDLE_MS = 30;

let running = 0;
let finished = 0;
let startUp: Promise<void> | undefined;

/** Marks a request or a screen's download as something that the first page may be waiting for. */
export function holdStartUp<Result>(work: Promise<Result>): Promise<Result> {
  const end = () => {
    running -= 1;
    finished += 1;
  };
  running += 1;
  work.then(end, end);
  return work;
}

const isThreadIdle = () =>
  new Promise<boolean>((resolve) => {
    if (typeof requestIdleCallback === 'undefined') resolve(true);
    else requestIdleCallback((idle) => resolve(idle.timeRemaining() > LONG_IDLE_MS), { timeout: QUIET_MS });
  });

async function waitForQuiet(): Promise<void> {
  for (let round = 0; round < MAX_ROUNDS; round += 1) {
    const finishedBefore = finished;
    await new Promise<void>((resolve) => setTimeout(resolve, QUIET_MS));
    if ((await isThreadIdle()) && running === 0 && finished === finishedBefore) return;
  }
}

/**
 * Awaited before loading a large library that the first page doesn't need. Evaluating one takes several frames, so
 * this waits until the page has its data and stands still.
 */
export function afterStartUp(): Promise<void> {
  startUp ??= waitForQuiet();
  return startUp;
}
