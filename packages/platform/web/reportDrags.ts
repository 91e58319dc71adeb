import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';

export type DragHandlers = Pick<
  ScrollViewProps,
  'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd'
>;

/** Milliseconds without movement after which a scroll has ended. */
const restTime = 120;

function scrollEvent(node: HTMLElement) {
  const nativeEvent = {
    contentOffset: { x: node.scrollLeft, y: node.scrollTop },
    contentSize: { width: node.scrollWidth, height: node.scrollHeight },
    layoutMeasurement: { width: node.clientWidth, height: node.clientHeight },
    contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
    zoomScale: 1,
  };
  return { nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>;
}

/** Derives a scroll view's drag and momentum events from DOM events. */
export function reportDrags(node: HTMLElement, handlers: () => DragHandlers): () => void {
  let phase: 'rest' | 'drag' | 'released' | 'momentum' = 'rest';
  let isWheel = false;
  /** Where the content was when a finger or the mouse came down, while it is down. */
  let heldAt: number | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const offset = () => node.scrollLeft + node.scrollTop;
  const report = (name: keyof DragHandlers) => handlers()[name]?.(scrollEvent(node));
  const beginDrag = () => {
    phase = 'drag';
    report('onScrollBeginDrag');
  };
  const endDrag = () => {
    phase = 'released';
    report('onScrollEndDrag');
  };
  const rest = () => {
    if (heldAt !== undefined) return;
    const wasMoving = phase === 'momentum';
    phase = 'rest';
    isWheel = false;
    if (wasMoving) report('onMomentumScrollEnd');
  };
  const awaitRest = () => {
    clearTimeout(timer);
    timer = setTimeout(rest, restTime);
  };

  const hold = () => {
    heldAt = offset();
  };
  const release = () => {
    if (heldAt === undefined) return;
    // A quick flick is over before the browser reports the first scroll.
    if (phase === 'rest' && heldAt !== offset()) beginDrag();
    heldAt = undefined;
    if (phase !== 'drag') return;
    endDrag();
    awaitRest();
  };
  const turnWheel = () => {
    isWheel = true;
  };
  const scroll = (event: Event) => {
    if (event.target !== node) return;
    awaitRest();
    if (phase === 'drag' || phase === 'momentum') return;
    if (heldAt !== undefined) return beginDrag();
    if (isWheel && phase === 'rest') {
      beginDrag();
      endDrag();
    }
    phase = 'momentum';
    report('onMomentumScrollBegin');
  };

  const own = { touchstart: hold, mousedown: hold, wheel: turnWheel, scroll };
  const anywhere = { touchend: release, touchcancel: release, mouseup: release };
  for (const [name, listener] of Object.entries(own))
    node.addEventListener(name, listener, { passive: true });
  for (const [name, listener] of Object.entries(anywhere)) window.addEventListener(name, listener, true);
  return () => {
    clearTimeout(timer);
    for (const [name, listener] of Object.entries(own)) node.removeEventListener(name, listener);
    for (const [name, listener] of Object.entries(anywhere)) window.removeEventListener(name, listener, true);
  };
}
