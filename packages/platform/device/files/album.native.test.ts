import { Platform } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { album } from './album.native';
import { phone } from './nativeAlbum.testing';

const person = { allows: true };

vi.mock(import('@kelvra/platform/device/isAllowed'), () => ({
  isAllowed: async () => {
    phone.mayWrite = person.allows;
    return person.allows;
  },
}));

test.each([
  [28, true, true],
  [28, false, false],
  [29, false, true],
])(
  'on Android API %i a person who allows it (%s) can save pictures: %s',
  async (Version, allows, isSaved) => {
    onTestFinished(() => void Object.assign(Platform, { OS: 'web' }));
    Object.assign(Platform, { OS: 'android', Version });
    person.allows = allows;
    phone.mayWrite = Version >= 29;
    const outcome = album.save('file:///cache/a.jpg').then(
      () => true,
      () => false,
    );
    expect(await outcome).toBe(isSaved);
  },
);
