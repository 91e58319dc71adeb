import { startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { PageInFront } from 'dovra-design/core';
import { type NavigatorContainer, NavigatorStack } from 'pre_box';
import { useLayoutEffect } from 'react';
import { expect, test } from 'vitest';
import { useLandscape } from './useLandscape';

function Sideways() {
  useLandscape();
  return null;
}

/** A root that the host opens over the others. */
function Root({ pages }: { pages: number }) {
  useLayoutEffect(() => {
    const stack = {} as NavigatorContainer;
    NavigatorStack.push('decoration', stack);
    return () => NavigatorStack.pop(stack);
  }, []);
  return Array.from({ length: pages }, (_, index) => <Sideways key={String(index)} />);
}

test.for([
  ['a page of the same root', [2], [1]],
  ['two pages of another root', [1, 2], [1]],
] as const)('a landscape page stays sideways after %s above it', async ([, before, after]) => {
  await startHost();
  const render = (roots: readonly number[]) =>
    roots.map((pages, index) => <Root key={String(index)} pages={pages} />);
  const last = () => told('setScreenOrientation').at(-1);
  const { draw } = mount(null);
  for (const count of [1, before.length]) {
    draw(render(before.slice(0, count)));
    await new Promise(requestAnimationFrame);
  }
  draw(render(after));
  expect(last()).toEqual(['landscape']);
  draw(render([]));
  expect(last()).toEqual(['portrait']);
});

test('a page that covers a landscape page stands upright', async () => {
  await startHost();
  const orientations = () => told('setScreenOrientation').flat();
  const cover = (isCovered: boolean) => (
    <PageInFront value={!isCovered}>
      <Sideways />
    </PageInFront>
  );
  const { draw } = mount(cover(false));
  draw(cover(true));
  await eventually(() => expect(orientations()).toEqual(['landscape', 'portrait']));
  draw(cover(false));
  expect(orientations()).toEqual(['landscape', 'portrait', 'landscape']);
});
