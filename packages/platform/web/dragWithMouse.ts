import { swallowClick } from '../device/input/swallowClick.web';

/** How far the mouse may tremble during a press. */
const slop = 6;
const textFields = 'input, textarea, select, [contenteditable]';

/** The scroll view that follows the mouse now: the innermost one that can move that way. */
let follower: HTMLElement | null = null;

/** Lets the mouse scroll by dragging, as a finger does. Returns the cleanup function. */
export function dragWithMouse(node: HTMLElement, isHorizontal: boolean): () => void {
  const offset = isHorizontal ? 'scrollLeft' : 'scrollTop';
  // An inverted list is mirrored by a transform, so it scrolls against the screen's direction.
  let direction = 1;
  const place = (event: MouseEvent) => direction * (isHorizontal ? event.clientX : event.clientY);
  const canScroll = (distance: number) => {
    const [size, room] = isHorizontal
      ? [node.scrollWidth, node.clientWidth]
      : [node.scrollHeight, node.clientHeight];
    return distance > 0 ? node[offset] + room < size - 1 : node[offset] > 0;
  };

  /** Scrolls on by the distance, or to the nearest snap point. */
  const comeToRest = (distance: number) => {
    const start = node[offset];
    node.style.scrollSnapType = '';
    node[offset] = start + distance;
    const end = node[offset];
    if (end === start) return;
    // Snapping is off until the animation ends, or it would jump the whole way.
    node.style.scrollSnapType = 'none';
    node[offset] = start;
    node.scrollBy({ [isHorizontal ? 'left' : 'top']: end - start, behavior: 'smooth' });
    const snapAgain = () => {
      if (follower !== node) node.style.scrollSnapType = '';
    };
    // Older Safaris don't tell the end.
    if ('onscrollend' in node) node.addEventListener('scrollend', snapAgain, { once: true });
    else setTimeout(snapAgain, 1000);
  };

  const onDown = (down: MouseEvent) => {
    if (down.button !== 0 || (down.target as Element).closest(textFields)) return;
    const { a, d } = new DOMMatrix(getComputedStyle(node).transform);
    direction = (isHorizontal ? a : d) < 0 ? -1 : 1;
    let last = down;
    let speed = 0;

    const onMove = (event: MouseEvent) => {
      if (!follower) {
        const [across, along] = [down.clientX - event.clientX, down.clientY - event.clientY];
        if (Math.hypot(across, along) < slop) return;
        const isOwnWay = Math.abs(across) > Math.abs(along) === isHorizontal;
        if (!isOwnWay || !canScroll(place(down) - place(event))) return release();
        follower = node;
        // Snapping would hold the view in place during the drag.
        node.style.scrollSnapType = 'none';
      }
      if (follower !== node) return release();
      // Ancestors must not handle the same drag.
      event.stopPropagation();
      const distance = place(last) - place(event);
      speed = distance / Math.max(1, event.timeStamp - last.timeStamp);
      last = event;
      node[offset] += distance;
    };

    const onUp = (up: MouseEvent) => {
      release();
      window.removeEventListener('mouseup', onUp, true);
      document.removeEventListener('selectstart', keepUnselected);
      if (follower !== node) return;
      follower = null;
      swallowClick();
      const isFlick = up.timeStamp - last.timeStamp < 50;
      comeToRest(isFlick ? speed * 250 : 0);
    };

    const keepUnselected = (event: Event) => event.preventDefault();
    const release = () => window.removeEventListener('mousemove', onMove, true);
    window.addEventListener('mousemove', onMove, true);
    window.addEventListener('mouseup', onUp, true);
    document.addEventListener('selectstart', keepUnselected);
  };

  node.addEventListener('mousedown', onDown);
  return () => node.removeEventListener('mousedown', onDown);
}
