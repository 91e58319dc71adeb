import { expect, test } from '@playwright/test';
import { LinkVisitor } from './LinkVisitor';
import { failure, readLinks, SHARDS, titleOf } from './wantedLinks';

for (let shard = 0; shard < SHARDS; shard += 1) {
  test(`pages bear that one request fails, ${shard + 1} of ${SHARDS}`, async ({ page, request }, info) => {
    const world = info.testId;
    const { links } = await readLinks(request, world, shard);
    test.setTimeout(60_000 + links.length * 120_000);
    const answers = `/worlds/${world}/answers`;
    const setFailing = async (path: string, earlier: number) => {
      await request.delete(answers);
      // Without a delay or an answer, the real one passes.
      if (earlier) await request.post(answers, { data: { path, times: earlier } });
      await request.post(answers, { data: { ...failure, path } });
    };
    const visitor = await LinkVisitor.start(page, { world });
    for (const sample of links) {
      const name = titleOf(sample);
      const visit = () => visitor.visitHalfFailing(sample, setFailing);
      expect.soft(await test.step(name, visit), name).toEqual([]);
    }
  });
}
