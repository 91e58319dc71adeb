import { expect, test } from 'vitest';
import { splitAtMobile } from './splitAtMobile';

test.each([
  ['电话13801380138。', ['电话', '13801380138', '。']],
  ['15001380138或15001380138', ['15001380138或', '15001380138', '']],
  ['18801380138或13801380138', ['', '18801380138', '或13801380138']],
  ['13815901380138', ['', '13815901380138', '']],
  ['电话17700000000', undefined],
])('%s splits into %j', (text, parts) => {
  expect(splitAtMobile(text)).toEqual(parts);
});
