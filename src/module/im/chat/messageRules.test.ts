import { afterEach, expect, test, vi } from 'vitest';
import type { ChatMessage } from './ChatMessage';
import { savedName } from './file/savedName';
import { imReducers, initialState } from './imReducers';
import { MessageUtils } from './MessageUtils';
import {
  fileSizeText,
  fileTitle,
  menuItems,
  splitLinks,
  thumbnailSize,
  voiceWidth,
} from './message/messageLooks';

afterEach(() => void vi.useRealTimers());

test.for([
  ['2026-09-18T00:05', '2026-09-18T00:10', '00:05'],
  ['2026-09-17T23:50', '2026-09-18T00:10', '昨天 23:50'],
  ['2026-09-17T08:00', '2026-09-18T20:00', '9月17日 08:00'],
])('a message of %s is labelled at %s with %s', ([sent, now, label]) => {
  vi.setSystemTime(new Date(now));
  expect(MessageUtils.formatDate({ createTime: new Date(sent).getTime() })).toBe(label);
});

test('a time label needs a gap of more than 15 minutes', () => {
  const isNear = (createTime?: number) => MessageUtils.isFifteenIn({ createTime: 1_000_000 }, { createTime });
  expect([100_000, 99_999, undefined].map(isNear)).toEqual([true, false, false]);
});

test.for([
  [400, '0″', 74],
  [1500, '2″', 85],
  [60_000, '60″', 170],
  [60_500, '1′1″', 170],
  [undefined, '0″', 70],
  ['long', '0″', 80],
] as const)('a voice of %s ms reads %s and is %i wide', ([length, text, width]) => {
  expect([MessageUtils.timeFormat(length), voiceWidth(length)]).toEqual([text, width]);
});

test.for([
  [1080, '1920', { width: 90, height: 160 }],
  [1000, 100, { width: 160, height: 60 }],
  ['', 100, undefined],
] as const)('a picture of %s × %s is shown at %o', ([imgWidth, imgHeight, size]) => {
  expect(thumbnailSize({ imgWidth, imgHeight })).toEqual(size);
});

test('files get a short title, a size and a name that stays in the download folder', () => {
  expect(['12345678.pdf', '123456789.pdf', '1234567890', ''].map((name) => fileTitle(name, 8))).toEqual([
    '12345678.pdf',
    '1234567....pdf',
    '1234567890',
    'Kelvra生活',
  ]);
  expect([1023, 1024, 1_048_575, 1_048_576, undefined].map(fileSizeText)).toEqual([
    '1023B',
    '1KB',
    '1024KB',
    '1.00MB',
    '',
  ]);
  expect(['../../a.pdf', 'x\\b.pdf', 'a/..'].map(savedName)).toEqual(['a.pdf', 'b.pdf', 'Kelvra生活.pdf']);
});

test('links are found inside Chinese text', () => {
  const links = splitLinks('看WWW.a.test/x?y=1，或https://b.test。电话13800138001').flatMap(
    ({ url }) => url ?? [],
  );
  expect(links).toEqual(['http://WWW.a.test/x?y=1', 'https://b.test']);
});

test.for<[ChatMessage, boolean, number, string[]]>([
  [{ msgType: 1 }, true, 299_999, ['复制', '撤回']],
  [{ msgType: 1 }, true, 300_000, ['复制']],
  [{ msgType: 1 }, false, 0, ['复制']],
  [{ msgType: 34 }, true, 0, ['转文字', '撤回']],
  [{ msgType: 34, isTransforming: 'end' }, false, 0, []],
  [{ msgType: 3 }, true, 0, []],
  [{ msgType: 43, id: '1' }, true, 0, ['撤回']],
])('%o (own: %s) of age %i offers %o', ([message, isOwn, age, items]) => {
  vi.setSystemTime(1_000_000);
  expect(menuItems({ ...message, createTime: 1_000_000 - age }, isOwn)).toEqual(items);
});

test.for([
  ['end', 'timeOut', 'end'],
  ['loading', 'timeOut', 'unLoad'],
  ['loading', 'loading', 'end'],
  [undefined, 'loading', 'loading'],
] as const)('a transcript in state %s that gets %s is %s', ([before, isTransforming, after]) => {
  const state = { ...initialState, messages: [{ id: '1', isTransforming: before }] };
  expect(imReducers.updateVoiceContent(state, { id: '1', isTransforming }).messages[0].isTransforming).toBe(
    after,
  );
});

test('a second message is kept while the first has no id yet', () => {
  const drafts = [{ clientMsgId: 'a' }, { clientMsgId: 'b' }];
  expect(drafts.reduce(imReducers.receiveMessage, initialState).messages).toHaveLength(2);
});
