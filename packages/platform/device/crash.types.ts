/**
 * Tells which build a report comes from; passed on to `init` unchanged.
 */
export interface CrashOptions {
  release: string;
  dist: string;
  environment: string;
}
