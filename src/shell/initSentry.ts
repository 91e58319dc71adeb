import { type BundleName, host, phoneOS, startCrashReports } from '@kelvra/platform';

const dist = '9';

/** Starts the crash reports of a bundle; nobody waits for it. */
export async function initSentry(bundle: BundleName): Promise<void> {
  try {
    const config = await host.NativeUtil?.getProductConfig?.();
    const flavour = config?.flavor || 'prd';
    const release = `${bundle}@${bundle}_${phoneOS()}_${flavour}_${dist}`;
    await startCrashReports({ release, environment: flavour, dist });
  } catch {
    // Crash reports are optional.
  }
}
