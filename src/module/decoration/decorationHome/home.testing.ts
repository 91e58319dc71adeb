import type { Navigation } from 'pre_box';
import { vi } from 'vitest';
import { PageScope } from '@/component/page';
import {
  createHome,
  emptyHome,
  type FrameHomeState,
  type HomeParams,
  type HomeState,
  type NodeHomeState,
} from './HomeView';

/** A stand-in for the page that renders nothing. */
function makeHome<State extends HomeState>(values: Partial<State> = {}) {
  const navigate = vi.fn();
  const show = vi.fn();
  const navigation = { navigate, popToTop: vi.fn() } as unknown as Navigation<HomeParams>;
  const spies = { refresh: vi.fn(), adjustBankCard: vi.fn() };
  const owner = {
    props: { navigation },
    refs: { toast: { show } as never },
    scope: new PageScope(),
    ...spies,
  };
  const state = { ...emptyHome(), nodeList: [], data: null, ...values } as unknown as State;
  const home = Object.assign(createHome(owner, state), spies);
  return { home, navigate, toasts: () => show.mock.calls.map(([text]) => text) };
}

export const testHome = (values?: Partial<FrameHomeState>) => makeHome<FrameHomeState>(values);
export const testNodeHome = (values?: Partial<NodeHomeState>) => makeHome<NodeHomeState>(values);
