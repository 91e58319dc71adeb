import { Worker } from 'node:worker_threads';

const failed = (text) => ({ faults: [{ text }], hostCalls: [] });

/** Opens a page in a thread of its own, and returns what that found. */
function visit(script, visitData) {
  const worker = new Worker(script, { workerData: visitData });
  return new Promise((done) => {
    let result = failed('the tool ends without a result');
    const giveUp = () => {
      result = failed('the page never ends');
      void worker.terminate();
    };
    const timer = setTimeout(giveUp, 60_000 + visitData.touches * 5000);
    worker.on('message', (found) => {
      result = found;
    });
    worker.on('error', (error) => {
      result = failed(`the tool fails: ${error.stack}`);
    });
    worker.on('exit', () => {
      clearTimeout(timer);
      done(result);
    });
  });
}

/** Some at a time. The results are in the order of the visits, whichever was ready first. */
export async function visitPages(script, visits, threads) {
  const results = [];
  const queue = visits.entries();
  const work = async () => {
    for (const [index, visitData] of queue) results[index] = await visit(script, visitData);
  };
  await Promise.all(Array.from({ length: threads }, work));
  return results;
}
