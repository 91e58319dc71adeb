/*
 * Drives the viewer in a browser page with synthetic touches, drags and wheel turns, and judges
 * the outcome by the rectangles of the drawn pictures and by the callbacks. Each picture is a data
 * address, which also serves to find its image in the document again. Gestures wait for frames
 * between their steps, while results are polled with `eventually`, because zooming and page
 * turning settle some time after the events. The expected sizes rest on a page 375 points wide.
 */
import { drag } from '@sandbox/testing/drag';
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { expect, test, vi } from 'vitest';
import { PictureViewer } from './PictureViewer';

/**
 * Encoding leaves no character that the browser would rewrite, so `src` reads back as the same
 * string and `element` can compare it exactly.
 */
const picture = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="300" height="200"><rect width="300" height="200" fill="${colour}"/></svg>`)}`;
const pictures = ['green', 'gold', 'grey'].map(picture);
/**
 * Gives the image's parent, the box that is measured and touched. It throws when no image with
 * this address is mounted.
 */
const element = (address: string) =>
  [...document.querySelectorAll('img')].find(({ src }) => src === address)!.parentElement!;
const box = (address: string) => element(address).getBoundingClientRect();
/**
 * The first callback still runs before its frame is drawn; the second proves that one frame has
 * passed.
 */
const nextFrame = () => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));

/** Pinches from `from` points apart in the middle of the picture to another distance and place. */
async function pinch(target: Element, from: number, to: number, moveX = 0) {
  // Measured once, so the fingers' course does not shift as the picture grows.
  const { x, y, width, height } = target.getBoundingClientRect();
  const send = async (type: string, apart: number, shift: number) => {
    // One finger on each side of the middle: 100 apart puts them 50 to the left and 50 to the
    // right.
    const touches = [-1, 1].map((side, identifier) => {
      const pageX = x + width / 2 + (side * apart) / 2 + shift;
      const pageY = y + height / 2;
      return new Touch({ identifier, target, pageX, pageY, clientX: pageX, clientY: pageY });
    });
    // Once the fingers are lifted, `touches` is empty and they appear in `changedTouches` alone.
    const isUp = type === 'touchend';
    target.dispatchEvent(
      new TouchEvent(type, {
        bubbles: true,
        cancelable: true,
        touches: isUp ? [] : touches,
        changedTouches: touches,
      }),
    );
    await nextFrame();
  };
  await send('touchstart', from, 0);
  // From 100 to 250 the distances sent are 130, 190 and 250.
  for (const part of [0.2, 0.6, 1]) await send('touchmove', from + (to - from) * part, moveX * part);
  await send('touchend', to, moveX);
}

test('two fingers enlarge a picture, which can then be moved up to its end before a swipe turns the page', async () => {
  const [onPage, onPress] = [vi.fn(), vi.fn()];
  mount(<PictureViewer pictures={pictures} initialPage={1} onPage={onPage} onPress={onPress} />);
  const first = pictures[1];
  const { width } = box(first);
  await nextFrame();
  await pinch(element(first), 100, 250);
  // The first move, to 130, only makes the view the responder.
  await eventually(() => expect(box(first).width / width).toBeCloseTo(250 / 130));

  const { x } = box(first);
  await drag(element(first), -100, 0);
  await eventually(() => expect(box(first).x).toBeLessThan(x - 50));
  // The picture is now about 721 wide (375 × 250 / 130), so it can move about 173 either way from
  // the middle. This drag is far longer and must stop where the right edges meet.
  await drag(element(first), -2000, 0);
  await eventually(() => expect(box(first).right).toBeCloseTo(375, 0));
  expect(onPage).not.toHaveBeenCalled();
  // With no room left on that side, `canMove` refuses the drag and the pager takes it.
  await drag(element(first), -300, 0);
  expect(onPage.mock.calls).toEqual([[2]]);
  expect(onPress).not.toHaveBeenCalled();
  // A picture that is swiped away resets its zoom.
  await eventually(() => expect(box(first).width).toBe(width));
});

test('the wheel enlarges what lies under the mouse, up to four times', async () => {
  // There is no page 5: the viewer begins with the last one.
  mount(<PictureViewer pictures={pictures.slice(0, 1)} initialPage={5} />);
  await nextFrame();
  const target = element(pictures[0]);
  const turn = async (deltaY: number) => {
    const event = new WheelEvent('wheel', {
      bubbles: true,
      cancelable: true,
      clientX: 0,
      clientY: 0,
      deltaY,
    });
    target.dispatchEvent(event);
    // Holds at the limits too, so a turn that no longer zooms does not scroll the page instead.
    expect(event.defaultPrevented).toBe(true);
    await nextFrame();
  };
  await turn(-200);
  await eventually(() => expect(box(pictures[0]).width).toBeGreaterThan(500));
  // The mouse is at the left edge, so that edge stays put while the rest grows to the right.
  expect(box(pictures[0]).x).toBeCloseTo(0);
  await turn(-5000);
  await eventually(() => expect(box(pictures[0]).width).toBe(4 * 375));
  await turn(5000);
  await eventually(() => expect(box(pictures[0]).width).toBe(375));
});

// An address that fails to load and an empty one keep a page each; a missing list still gives one
// page.
test.each([
  ['lost pictures', ['data:image/png,broken', ''], 2],
  ['no pictures', undefined, 1],
])('%s leave the placeholder in their place', async (_, addresses, count) => {
  mount(<PictureViewer pictures={addresses} />);
  await eventually(() => {
    const sources = [...document.querySelectorAll('img')].map(({ src }) => src);
    expect(sources).toHaveLength(count);
    expect(new Set(sources).size).toBe(1);
    expect(sources[0]).toContain('default_img');
  });
});

test('two fingers turn no page', async () => {
  const onPage = vi.fn();
  mount(<PictureViewer pictures={pictures} canZoom={false} onPage={onPage} />);
  await nextFrame();
  // The fingers stay 100 apart and travel 200 to the left. With `canZoom` false the zoom view
  // declines the gesture, so the pager itself has to ignore it.
  await pinch(element(pictures[0]), 100, 100, -200);
  expect(onPage).not.toHaveBeenCalled();
});
