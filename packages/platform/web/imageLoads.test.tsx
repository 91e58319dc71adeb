import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { Profiler } from 'react';
import { Image } from 'react-native';
import { expect, test, vi } from 'vitest';
import picture from '../../dovra-design/picture/images/default_img.png';

test('a picture renders once, however long it takes to load', async () => {
  const renders = vi.fn();
  const onLoad = vi.fn();
  mount(
    <Profiler id="picture" onRender={renders}>
      <Image source={picture} onLoad={onLoad} style={{ width: 20, height: 20 }} />
    </Profiler>,
  );
  await eventually(() => expect(onLoad).toHaveBeenCalled());
  expect(renders).toHaveBeenCalledOnce();
});
