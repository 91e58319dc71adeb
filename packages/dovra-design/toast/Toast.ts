/*
 * Passes each call on to `ToastCore`; a loading toast takes no duration, and `stop` is there to
 * end it.
 */
import { ToastCore } from '../core/overlay/ToastCore';

export const Toast = {
  info: (msg?: string, duration?: number) => ToastCore.Info(msg, duration),
  loading: (msg?: string) => ToastCore.Loading(msg),
  stop: () => ToastCore.StopLoading(),
  success: (msg?: string, duration?: number) => ToastCore.Success(msg, duration),
  failure: (msg?: string, duration?: number) => ToastCore.Failure(msg, duration),
};
