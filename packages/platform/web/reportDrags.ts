import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { swallowClick } from '../device/input/swallowClick.web';

type DragEventName =
  'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd';
export type DragProps = Pick<ScrollViewProps, DragEventName | 'horizontal'>;

/** Milliseconds without movement after which a scroll has ended. */
const restTime = 120;
/** Points of movement that distinguish a pull from a press. */
const slop = 16;

const pointOf = (event: Event) => (event as TouchEvent).changedTouches?.[0] ?? (event as MouseEvent);

/** Whether something between the node and the event's target scrolls the same way. */
function scrollsInside(
  node: HTMLElement,
  target: EventTarget | null,
  isHorizontal?: boolean | null,
): boolean {
  for (let inner = target as Element | null; inner && inner !== node; inner = inner.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(inner);
    const [overflow, hidden] = isHorizontal
      ? [overflowX, inner.scrollWidth - inner.clientWidth]
      : [overflowY, inner.scrollHeight - inner.clientHeight];
    if (hidden > 0 && /auto|scroll/.test(overflow)) return true;
  }
  return false;
}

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
export function reportDrags(node: HTMLElement, props: () => DragProps): () => void {
  let phase: 'rest' | 'drag' | 'released' | 'momentum' = 'rest';
  let isWheel = false;
  /** While a finger or the mouse is down: how it came down, and where the content was then. */
  let held: { by: Event; offset: number } | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const offset = () => node.scrollLeft + node.scrollTop;
  const report = (name: DragEventName) => props()[name]?.(scrollEvent(node));
  const beginDrag = () => {
    phase = 'drag';
    report('onScrollBeginDrag');
  };
  const endDrag = () => {
    phase = 'released';
    report('onScrollEndDrag');
  };
  const beginMomentum = () => {
    phase = 'momentum';
    report('onMomentumScrollBegin');
  };
  const rest = () => {
    if (held) return;
    const wasMoving = phase === 'momentum';
    phase = 'rest';
    isWheel = false;
    if (wasMoving) report('onMomentumScrollEnd');
  };
  const awaitRest = () => {
    clearTimeout(timer);
    timer = setTimeout(rest, restTime);
  };

  /** Whether a movement of the content by so much would lead past its end. */
  const isPull = (across: number, along: number, target: EventTarget | null) => {
    const { horizontal } = props();
    const [own, other] = horizontal ? [across, along] : [along, across];
    if (own <= Math.abs(other)) return false;
    const hidden = horizontal
      ? node.scrollWidth - node.clientWidth - node.scrollLeft
      : node.scrollHeight - node.clientHeight - node.scrollTop;
    return hidden <= 1 && !scrollsInside(node, target, horizontal);
  };
  /** The end stands still in a browser. A phone's gives way and bounces, so it reports such a pull as well. */
  const bounce = () => {
    beginDrag();
    endDrag();
    beginMomentum();
    awaitRest();
  };

  const hold = (event: Event) => {
    held = { by: event, offset: offset() };
  };
  const release = (event: Event) => {
    if (!held) return;
    const { by, offset: before } = held;
    held = undefined;
    if (phase === 'rest' && before === offset()) {
      const [from, to] = [pointOf(by), pointOf(event)];
      const [across, along] = [from.clientX - to.clientX, from.clientY - to.clientY];
      if (Math.hypot(across, along) < slop || !isPull(across, along, by.target)) return;
      swallowClick();
      return bounce();
    }
    // A quick flick is over before the browser reports the first scroll.
    if (phase === 'rest') beginDrag();
    if (phase !== 'drag') return;
    endDrag();
    awaitRest();
  };
  const turnWheel = (event: Event) => {
    const { deltaX, deltaY, target } = event as WheelEvent;
    isWheel = true;
    if (phase !== 'rest') awaitRest();
    else if (isPull(deltaX, deltaY, target)) bounce();
  };
  const scroll = (event: Event) => {
    if (event.target !== node) return;
    awaitRest();
    if (phase === 'drag' || phase === 'momentum') return;
    if (held) return beginDrag();
    if (isWheel && phase === 'rest') {
      beginDrag();
      endDrag();
    }
    beginMomentum();
  };

  const own = { touchstart: hold, mousedown: hold, wheel: turnWheel, scroll } as Record<
    string,
    EventListener
  >;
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
