import { setBundleName } from '@kelvra/platform';
import { startHost, type TestHost, type TestHostOptions } from '@sandbox/testing';
import { onTestFinished, vi } from 'vitest';
import { ApiConfigs } from '@/services';

/** The phone of the test that runs. */
export let host: TestHost;

/** Gives the test a phone that runs the home bundle and knows the service's addresses. */
export async function openPhone(options: TestHostOptions = {}): Promise<void> {
  setBundleName('home');
  for (const level of ['log', 'info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  onTestFinished(() => {
    host.close();
    vi.restoreAllMocks();
  });
  host = await startHost({ bundle: 'home', ...options });
  await ApiConfigs.changeHosts();
}

/** What the host was told with each call of the operation. */
export const told = (operation: string): unknown[][] =>
  host.log.filter((call) => call.operation === operation).map(({ args }) => args);

/** The bodies of the requests to a path of the service. */
export const asked = async (path: string): Promise<Record<string, unknown>[]> =>
  (await host.serviceLog()).filter((request) => request.path === path).map(({ body }) => body as never);
