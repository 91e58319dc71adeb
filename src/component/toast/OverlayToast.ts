import { SiblingOverlay } from './SiblingOverlay';

/** The overlays as most code calls them. */
export const OverlayToast = {
  info: SiblingOverlay.Info,
  success: SiblingOverlay.Success,
  error: SiblingOverlay.Error,
  loading: SiblingOverlay.Loading,
  stop: SiblingOverlay.StopLoading,
};
