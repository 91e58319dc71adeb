/*
 * Checks the kit's pictures and those of `pre_box` in a real browser: placeholder, fallback,
 * retry, size, rounding and saving to the album. The pictures are SVG data addresses, so they load
 * without a network and have known sizes. Most tests mount an element and then wait until the
 * addresses of the `img` elements on the page, as `shown` lists them, are the expected ones.
 */
import { album } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { Image, ImageBackground, Toast } from 'dovra-design';
import { retryPictures } from 'dovra-design/core';
import { PreCustomerImage, PreImage } from 'pre_box';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';

const drawn = (width: number, height: number) =>
  `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"/>`;
/**
 * Twice as wide as high, so a picture 300 wide must become 150 high.
 */
const room = drawn(400, 200);
const placeholder = drawn(10, 10);
const lost = `${location.origin}/no/such/picture.png`;

/**
 * The browser may escape characters of the SVG in `src`; decoding makes the addresses comparable
 * with the constants above.
 */
const shown = () => [...document.querySelectorAll('img')].map((img) => decodeURIComponent(img.src));
/**
 * The packaged picture may come under its file name or inlined as PNG data. The drawn ones are
 * SVG, so they aren't mistaken for it.
 */
const isPlaceholder = (address: string) =>
  address.includes('default_img') || address.startsWith('data:image/png');

const onLoadEnd = vi.fn();
test.each<[string, ReactElement]>([
  [
    'kit',
    <Image key="kit" source={{ uri: room }} defaultSource={{ uri: placeholder }} onLoadEnd={onLoadEnd} />,
  ],
  ['frame', <PreImage key="frame" uri={room} defaultImage={{ uri: placeholder }} onLoadEnd={onLoadEnd} />],
])('the placeholder of the %s picture stays until the picture is there', async (_, picture) => {
  // The rows share one mock, so calls from the row before must go first.
  onLoadEnd.mockClear();
  mount(picture);
  // Checked right after mounting, before the room can have loaded.
  expect(shown()).toContain(placeholder);
  await eventually(() => expect(shown()).toEqual([room]));
  expect(onLoadEnd).toHaveBeenCalledOnce();
});

test.each<[string, ReactElement]>([
  ['an address that fails', <Image key="lost" source={{ uri: lost }} />],
  ['an empty address', <Image key="empty" source={{ uri: '' }} />],
  ['a frame picture whose address fails', <PreImage key="frame" uri={lost} />],
  ['a frame picture without address', <PreImage key="none" uri={null} />],
])('%s shows the packaged placeholder', async (_, picture) => {
  mount(picture);
  await eventually(() => {
    expect(shown()).toHaveLength(1);
    expect(shown()[0]).toSatisfy(isPlaceholder);
  });
});

test('a picture over its address that failed comes back with a new address', async () => {
  const { draw } = mount(<Image source={{ uri: lost }} />);
  await eventually(() => expect(shown()[0]).toSatisfy(isPlaceholder));
  // `Picture` compares the lost address with the present one, so a new address shows without
  // `retryPictures`.
  draw(<Image source={{ uri: room }} />);
  await eventually(() => expect(shown()).toContain(room));
});

test('a picture that could not be loaded comes when all are asked for again, and its fallback stays until then', async () => {
  const { Image: BrowserImage } = window;
  const connect = () => Object.assign(window, { Image: BrowserImage });
  // Restores the constructor even when an expectation fails, so that later tests can load
  // pictures.
  onTestFinished(() => void connect());
  /** What loads the room without a network; each fails when the test says so. */
  const waiting: HTMLImageElement[] = [];
  let failures = 0;
  const fail = () => {
    // `splice(0)` empties the list while handing it over, so no image is failed twice.
    for (const image of waiting.splice(0)) {
      // After the picture itself has heard of it.
      image.addEventListener('error', () => setTimeout(() => (failures += 1)));
      image.setAttribute('src', lost);
    }
  };
  // The own `src` property hides the browser's setter: the room's address only queues the image,
  // which then neither loads nor fails. `setAttribute` goes round that property and starts a real
  // load.
  const construct = () => {
    const image = new BrowserImage();
    const load = (address: string) => {
      if (decodeURIComponent(address) === room) waiting.push(image);
      else image.setAttribute('src', address);
    };
    return Object.defineProperty(image, 'src', { set: load });
  };
  Object.assign(window, { Image: new Proxy(BrowserImage, { construct }) });
  mount(
    <>
      <Image source={{ uri: room }} />
      <PreCustomerImage uri={room} width={300} testID="measured" />
    </>,
  );
  // Counts each round from 0. `fail` runs again on each attempt, so images that are constructed
  // later fail too.
  const losePictures = () => {
    failures = 0;
    return eventually(() => {
      fail();
      // The second one is measured, too.
      expect(failures).toBe(3);
      expect(shown().map(isPlaceholder)).toEqual([true, true]);
    });
  };
  await losePictures();
  retryPictures();
  // New waiting images prove that the retry has asked again. Only then does the next line show
  // that the fallbacks stay during the attempt.
  await eventually(() => expect(waiting).not.toEqual([]));
  expect(shown().filter(isPlaceholder)).toHaveLength(2);
  await losePictures();

  // Must come before the retry, or the new images would be queued as well and never load.
  connect();
  retryPictures();
  await eventually(() => expect(shown()).toEqual([room, room]));
  const measured = document.querySelector('[data-testid=measured]')!;
  // The failed measurement is repeated too: 300 × 200 / 400 is 150.
  await eventually(() => expect(measured.getBoundingClientRect().height).toBeCloseTo(150));
});

test('a background fills its box, rounded as its picture style says, under the children', () => {
  const size = { width: 100, height: 50 };
  const background = (imageStyle?: object) => (
    <ImageBackground style={size} imageStyle={imageStyle} source={{ uri: room }} testID="picture">
      <Text>上面</Text>
    </ImageBackground>
  );
  const { draw } = mount(background({ borderRadius: 6 }));
  const picture = () => document.querySelector('[data-testid=picture]')!;
  expect(picture().getBoundingClientRect()).toMatchObject(size);
  expect(getComputedStyle(picture()).borderRadius).toBe('6px');
  // `testID` lands on the picture, not on the box around it. A later sibling is painted over it.
  expect(picture().nextElementSibling?.textContent).toBe('上面');
  draw(background());
  expect(getComputedStyle(picture()).borderRadius).toBe('0px');
});

test('a picture that brings a size of its own fills the box that it is given', async () => {
  const size = { width: 40, height: 30 };
  mount(<Image source={{ uri: room, width: 400, height: 200 }} style={size} />);
  await eventually(() => {
    // The `img` lies inside the container that takes the style, so its parent is measured.
    const picture = document.querySelector('img')?.parentElement;
    expect(picture?.getBoundingClientRect()).toMatchObject(size);
  });
});

test('a long press puts the picture into the album and says how it went', async () => {
  // The album belongs to the host, which has to run before anything is saved.
  await startHost();
  const info = vi.spyOn(Toast, 'info').mockImplementation(() => {});
  const pressLong = async () => {
    const picture = document.querySelector('[data-testid=picture]')!;
    picture.dispatchEvent(new MouseEvent('mousedown', { bubbles: true, buttons: 1 }));
    // Holds the button down long enough for the press to count as a long one.
    await new Promise((resolve) => setTimeout(resolve, 600));
    picture.dispatchEvent(new MouseEvent('mouseup', { bubbles: true }));
  };
  const picture = (uri: string) => <Image testID="picture" source={{ uri }} saveToLocalByLongPress />;

  const { draw } = mount(picture(room));
  await pressLong();
  await eventually(() => expect(info).toHaveBeenLastCalledWith('图片已保存到相册'));
  // The saved item has the file's own size, whatever size was shown.
  expect((await album.read({ first: 1 })).items).toMatchObject([{ width: 400, height: 200 }]);

  draw(picture(lost));
  await pressLong();
  await eventually(() => expect(info).toHaveBeenLastCalledWith('图片保存失败'));
});

// The first height follows from the file, 300 × 200 / 400. The second row has no address to
// measure and expects 100 for a width of 139.
test.each([
  ['a picture of 400 × 200', { uri: room, width: 300 }, 150],
  ['the placeholder', { width: 139 }, 100],
])('%s takes its height from its width', async (_, props, height) => {
  mount(<PreCustomerImage {...props} testID="picture" />);
  const picture = document.querySelector('[data-testid=picture]')!;
  await eventually(() => expect(picture.getBoundingClientRect().height).toBeCloseTo(height));
});
