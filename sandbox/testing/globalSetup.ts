import type { TestProject } from 'vitest/node';
import { startService } from '../service';

declare module 'vitest' {
  interface ProvidedContext {
    /** Address of the service that all test files of a run share; each test takes a world of its own. */
    service: string;
  }
}

export default async function setup(project: TestProject) {
  const service = await startService({ port: 0 });
  project.provide('service', service.url);
  return service.close;
}
