import { useEffect, useRef } from 'react';
import type { UseWheel } from './useWheel.types';

/** Two fingers on a touch pad arrive as a wheel with the control key, in smaller steps. */
const padFactor = 5;

/** Takes the turns of the mouse wheel over a view. */
export const useWheel: UseWheel = (view, onTurn) => {
  const latest = useRef(onTurn);
  useEffect(() => {
    latest.current = onTurn;
  });
  useEffect(() => {
    const node = view.current as unknown as HTMLElement;
    const turn = (event: WheelEvent) => {
      if (!latest.current) return;
      event.preventDefault();
      const box = node.getBoundingClientRect();
      latest.current(-event.deltaY * (event.ctrlKey ? padFactor : 1), {
        x: event.clientX - box.x - box.width / 2,
        y: event.clientY - box.y - box.height / 2,
      });
    };
    node.addEventListener('wheel', turn, { passive: false });
    return () => node.removeEventListener('wheel', turn);
  }, [view]);
};
