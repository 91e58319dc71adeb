/*
 * Checks that the designs differ in their shapes, by comparing the fetched drawings with the
 * colours taken out.
 */
import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';

/**
 * Without the g flag, replace would drop just the first colour of a drawing.
 */
const HEX = /#[\da-f]{6}/g;

test('each design in the vote has a living room of its own, not one in other colours', async () => {
  const { ask } = await testWorld().signIn('owner');
  const { list } = (await ask('/dnaVote/queryVoteDnaList', { pageNo: 1, pageSize: 50 })).obj;
  const drawings = await Promise.all(
    list.map(async ({ pictureUrl }) => (await (await fetch(pictureUrl)).text()).replace(HEX, '')),
  );
  expect(new Set(drawings).size).toBe(list.length);
});
