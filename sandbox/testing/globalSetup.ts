import { readdirSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';
import type { TestProject } from 'vitest/node';
import { startService } from '../service';

declare module 'vitest' {
  interface ProvidedContext {
    /** Address of the service that all test files of a run share; each test takes a world of its own. */
    service: string;
    /** The client's files that declare calls, which a test in the browser cannot search for. */
    callFiles: string[];
  }
}

const callFilesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts'))
    .filter((file) => /^ {2}interface ServiceCalls \{$/m.test(readFileSync(join(folder, file), 'utf8')))
    .map((file) => `/src/${file.replaceAll(sep, '/')}`);

export default async function setup(project: TestProject) {
  const service = await startService({ port: 0 });
  project.provide('service', service.url);
  project.provide('callFiles', callFilesIn(join(project.config.root, 'src')));
  return service.close;
}
