/*
 * Runs uploads against a test host and checks which pictures are sent, in what form, and when a
 * series stops. The files that come back are compared byte by byte with the album's, and the
 * host's service log shows how many requests were made.
 */
import { album } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { isUploaded, type PictureEntry, uploadPicture, uploadPictures, uploadProfiles } from '.';

const bytesAt = async (url: string) => new Uint8Array(await (await fetch(url)).arrayBuffer()).join();
const picked = async (count: number) => (await album.read({ first: count })).items;

// An entry with an `uploadUri` counts as new even if both of its addresses are web addresses.
// "http" must also open the address, not just occur in it.
test.for<[PictureEntry, boolean]>([
  ['https://files.example/1.jpg', true],
  [{ url: 'http://files.example/1.jpg' }, true],
  [{ uri: 'blob:http://localhost/1' }, false],
  ['file:///http/1.jpg', false],
  [{ url: 'http://localhost/1.jpg', uploadUri: 'http://localhost/1.jpg' }, false],
])('%j is uploaded: %s', ([entry, expected]) => expect(isUploaded(entry)).toBe(expected));

test('album pictures come back as the same JPEG files, in order, and stored ones are skipped', async () => {
  const host = await startHost({ album: 2 });
  const [first, second] = await picked(2);
  const stored = 'https://files.example/1.jpg';
  // `uri` leads nowhere, so this upload can succeed only if `uploadUri` is preferred.
  const prepared = { uri: 'blob:gone', uploadUri: second.uri };
  const urls = await uploadPictures([first, stored, prepared], uploadProfiles.appImage(host.token));
  expect(urls[1]).toBe(stored);
  expect((await fetch(urls[0])).headers.get('content-type')).toBe('image/jpeg');
  expect((await bytesAt(urls[0])) === (await bytesAt(first.uri))).toBe(true);
  expect((await bytesAt(urls[2])) === (await bytesAt(second.uri))).toBe(true);
  // Three entries but two requests: the stored address is returned without one.
  expect((await host.serviceLog()).map(({ headers }) => headers.accesstoken)).toEqual([
    host.token,
    host.token,
  ]);
});

test('the chat sends its file last, a demand first and without a token', async () => {
  await startHost({ album: 1 });
  const [picture] = await picked(1);
  const spy = vi.spyOn(window, 'fetch');
  onTestFinished(() => spy.mockRestore());
  const sent = () => {
    // The spy still performs the request and just records it; the second argument of `fetch` holds
    // body and headers.
    const { body, headers } = spy.mock.lastCall![1]!;
    const parts = [...(body as FormData)].map(([, part]) => (part instanceof File ? part.name : part));
    return [parts.join(' '), Object.fromEntries(headers as Headers)];
  };
  await uploadPicture(picture, uploadProfiles.chat('key', 'chat-img', 'a.jpg'));
  expect(sent()).toEqual(['0 im 88888 chat-img a.jpg', { authorization: 'key' }]);
  await uploadPicture(picture, uploadProfiles.demand());
  // The file comes first here, then the fields in the order of their keys. The Content-Type that
  // `uploadPicture` passes on is not among the headers seen here.
  expect(sent()).toEqual([expect.stringMatching(/^\w{32}\.jpg 2 o2o StaticImage 111$/), {}]);
});

// The second answer does hold a file address. It fails because `demand` sets `checksCode`, which
// accepts code 200 alone.
test.for([
  { answer: { code: 200 } },
  { answer: { code: 500, data: { fileUrl: 'https://files.example/1.jpg' } } },
  { status: 502, text: 'Bad gateway' },
])('the chain ends at the response %j', async (failure) => {
  const host = await startHost({ album: 2 });
  await host.answers({ path: '/file/upload', ...failure });
  await expect(uploadPictures(await picked(2), uploadProfiles.demand())).rejects.toThrow();
  // The first failure rejects the whole series, so the second picture is never sent.
  expect(await host.serviceLog()).toHaveLength(1);
});
