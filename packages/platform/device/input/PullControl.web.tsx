import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import type { PullControlProps, PullPhase } from './PullControl.types';
import { swallowClick } from './swallowClick';

const headerHeight = 56;
/** The content follows the finger more slowly than it moves. */
const resistance = 0.6;
const glideTime = 200;
/** Points of movement that distinguish a pull from a press. */
const slop = 4;

const spinner = () => <ActivityIndicator color="#ED7100" />;

/**
 * The refresh control of a scroll view or list. It sits collapsed above the content, listens to the surrounding
 * scroll view, and handles only a pull that starts at the very top.
 */
export function PullControl({
  refreshing,
  onRefresh,
  enabled = true,
  pullHeight = 80,
  renderHeader = spinner,
}: PullControlProps) {
  const box = useRef<HTMLDivElement>(null);
  /** Undefined while the header is closed, so that no animation runs unseen. */
  const [phase, setPhase] = useState<PullPhase>();
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ refreshing, onRefresh, enabled, pullHeight });
  useEffect(() => {
    latest.current = { refreshing, onRefresh, enabled, pullHeight };
  });

  const open = (height: number, isGliding: boolean) => {
    const { style } = box.current!;
    style.transition = isGliding ? `height ${glideTime}ms ease-out` : '';
    style.height = `${height}px`;
    clearTimeout(closing.current);
    if (height === 0) closing.current = setTimeout(() => setPhase(undefined), glideTime);
  };

  useEffect(() => {
    open(refreshing ? headerHeight : 0, true);
    if (refreshing) setPhase('busy');
  }, [refreshing]);

  useEffect(() => {
    const scroller = box.current!.parentElement!;
    scroller.style.overscrollBehaviorY = 'contain';
    let start: { x: number; y: number } | undefined;
    let pulled = 0;

    const begin = (x: number, y: number) => {
      const { enabled, refreshing } = latest.current;
      pulled = 0;
      start = enabled && !refreshing && scroller.scrollTop <= 0 ? { x, y } : undefined;
    };
    const follow = (event: Event, x: number, y: number) => {
      if (!start) return;
      const down = y - start.y;
      if (pulled === 0) {
        const across = Math.abs(x - start.x);
        if (across < slop && Math.abs(down) < slop) return;
        if (down <= across || scroller.scrollTop > 0) {
          start = undefined;
          return;
        }
        // Cancels the press on the row under the finger.
        scroller.dispatchEvent(new Event('scroll'));
      }
      if (event.cancelable) event.preventDefault();
      pulled = Math.max(1, down);
      open(pulled * resistance, false);
      setPhase(pulled < latest.current.pullHeight ? 'pull' : 'release');
    };
    const end = () => {
      if (!start || pulled === 0) return;
      start = undefined;
      swallowClick();
      if (pulled < latest.current.pullHeight) return open(0, true);
      setPhase('busy');
      open(headerHeight, true);
      latest.current.onRefresh?.();
      // As on a phone: the header closes unless the page sets `refreshing`.
      setTimeout(() => {
        if (box.current && !latest.current.refreshing) open(0, true);
      }, 50);
    };

    const onTouchStart = ({ touches: [finger] }: TouchEvent) =>
      finger && begin(finger.clientX, finger.clientY);
    const onTouchMove = (event: TouchEvent) => {
      const finger = event.touches[0];
      if (finger) follow(event, finger.clientX, finger.clientY);
    };
    const onMouseMove = (event: MouseEvent) => follow(event, event.clientX, event.clientY);
    const onMouseUp = () => {
      window.removeEventListener('mousemove', onMouseMove);
      window.removeEventListener('mouseup', onMouseUp, true);
      end();
    };
    const onMouseDown = (event: MouseEvent) => {
      if (event.button !== 0) return;
      begin(event.clientX, event.clientY);
      window.addEventListener('mousemove', onMouseMove);
      window.addEventListener('mouseup', onMouseUp, true);
    };

    scroller.addEventListener('touchstart', onTouchStart, { passive: true });
    scroller.addEventListener('touchmove', onTouchMove, { passive: false });
    scroller.addEventListener('touchend', end);
    scroller.addEventListener('touchcancel', end);
    scroller.addEventListener('mousedown', onMouseDown);
    return () => {
      scroller.removeEventListener('touchstart', onTouchStart);
      scroller.removeEventListener('touchmove', onTouchMove);
      scroller.removeEventListener('touchend', end);
      scroller.removeEventListener('touchcancel', end);
      scroller.removeEventListener('mousedown', onMouseDown);
      window.removeEventListener('mousemove', onMouseMove);
      window.removeEventListener('mouseup', onMouseUp, true);
    };
  }, []);

  return (
    <div ref={box} style={{ flexShrink: 0, height: 0, overflow: 'hidden', position: 'relative' }}>
      <div
        style={{
          position: 'absolute',
          bottom: 0,
          left: 0,
          right: 0,
          height: headerHeight,
          display: 'flex',
          flexDirection: 'column',
          justifyContent: 'center',
        }}
      >
        {phase && renderHeader(phase)}
      </div>
    </div>
  );
}
