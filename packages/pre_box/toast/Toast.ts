/*
 * Hands each call on to `ToastCore` and keeps no state of its own.
 */
import { ToastCore } from 'dovra-design/core';

export const Toast = {
  info: (text?: string) => ToastCore.Info(text),
  loading: (text?: string) => ToastCore.Loading(text),
  stop: () => ToastCore.StopLoading(),
};
