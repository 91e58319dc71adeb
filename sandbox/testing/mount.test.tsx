/*
 * Checks that `press` reaches the handler of the latest render: the button passes on whether it
 * has loaded, so a stale handler would report false.
 */
import { useLayoutEffect, useState } from 'react';
import { Pressable } from 'react-native';
import { expect, test, vi } from 'vitest';
import { mount, press } from './mount';

function LateButton({ onLoaded, onPress }: { onLoaded(): void; onPress(isLoaded: boolean): void }) {
  const [isLoaded, setIsLoaded] = useState(false);
  // Layout effects run before passive ones, so the test can resume while the button's newest
  // handler is still pending.
  useLayoutEffect(() => {
    if (isLoaded) onLoaded();
    else setTimeout(() => setIsLoaded(true));
  }, [isLoaded, onLoaded]);
  return <Pressable role="button" aria-label="确定" onPress={() => onPress(isLoaded)} />;
}

test('a press right after a render reaches the handler of that render', async () => {
  const onPress = vi.fn();
  await new Promise<void>((resolve) => mount(<LateButton onLoaded={resolve} onPress={onPress} />));
  press('确定');
  expect(onPress).toHaveBeenCalledWith(true);
});
