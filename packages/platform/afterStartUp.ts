/** By then a first page is rendered, or waits for the network and leaves the thread idle. */
const START_UP_MS = 1500;

let startUp: Promise<void> | undefined;

/** Awaited before loading a large library that the first page doesn't need. */
export function afterStartUp(): Promise<void> {
  startUp ??= new Promise((resolve) => setTimeout(resolve, START_UP_MS));
  return startUp;
}
