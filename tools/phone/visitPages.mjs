import { Worker } from 'node:worker_threads';

/** Opens a page in a thread of its own, and returns its faults. */
function visit(script, visitData) {
  const worker = new Worker(script, { workerData: visitData });
  return new Promise((done) => {
    let faults = [{ text: 'the tool ends without a result' }];
    const giveUp = () => {
      faults = [{ text: 'the page never ends' }];
      void worker.terminate();
    };
    const timer = setTimeout(giveUp, 60_000 + visitData.touches * 5000);
    worker.on('message', (found) => {
      faults = found;
    });
    worker.on('error', (error) => {
      faults = [{ text: `the tool fails: ${error.stack}` }];
    });
    worker.on('exit', () => {
      clearTimeout(timer);
      done(faults);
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
