import type { Navigation } from 'pre_box';
import { vi } from 'vitest';
import { updateState } from './core/updateState';
import {
  emptyHome,
  type FrameHomeState,
  type HomeParams,
  type HomeState,
  type HomeView,
  homeRequests,
  type NodeHomeState,
} from './HomeView';

/** The operations' page without its drawing. */
function makeHome<State extends HomeState>(values: Partial<State> = {}) {
  const navigate = vi.fn();
  const show = vi.fn();
  const navigation = { navigate, popToTop: vi.fn() } as unknown as Navigation<HomeParams>;
  const home = {
    state: { ...emptyHome(), nodeList: [], data: null, ...values } as unknown as State,
    props: { navigation },
    refs: { toast: { show } as never },
    requests: homeRequests(),
    listeners: [],
    mergeState: (changes: Partial<State>) => void Object.assign(home.state, changes),
    forceUpdate: vi.fn(),
    update: (changes: Partial<State>) => updateState(home, changes),
    refresh: vi.fn(),
    adjustBankCard: vi.fn(),
  } satisfies HomeView<State>;
  return { home, navigate, toasts: () => show.mock.calls.map(([text]) => text) };
}

export const testHome = (values?: Partial<FrameHomeState>) => makeHome<FrameHomeState>(values);
export const testNodeHome = (values?: Partial<NodeHomeState>) => makeHome<NodeHomeState>(values);
