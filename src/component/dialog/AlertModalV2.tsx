import { AlertWindow } from 'dovra-design/core';
import { bundleTraits } from '../bundleTraits';
import type { AlertModalProps } from './AlertModal';
import { alertLook } from './alertLooks';

/** The alert with an amber main button. A tap outside its buttons asks to close it, too. */
export function AlertModalV2({ single, ...alert }: AlertModalProps) {
  const name = bundleTraits().alertLook;
  const shade = name === 'lined' ? 'rgba(0,0,0,0.6)' : 'rgba(0,0,0,0.8)';
  return <AlertWindow {...alert} look={alertLook(name, single)} shade={shade} />;
}
