import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { type LayoutRectangle, Text, View } from 'react-native';
import { expect, test } from 'vitest';

test('onLayout tells the place within the parent, behind its border', async () => {
  const layouts: Record<string, LayoutRectangle> = {};
  const report = (name: string) => (event: { nativeEvent: { layout: LayoutRectangle } }) => {
    layouts[name] = event.nativeEvent.layout;
  };
  mount(
    <View style={{ marginLeft: 50, borderWidth: 3, padding: 7 }}>
      <View onLayout={report('box')} style={{ width: 100, height: 40 }}>
        <Text
          onLayout={report('text')}
          style={{ position: 'absolute', left: 11, top: 5, width: 20, height: 9 }}
        >
          1
        </Text>
      </View>
    </View>,
  );
  await eventually(() =>
    expect(layouts).toEqual({
      box: { x: 10, y: 10, width: 100, height: 40 },
      text: { x: 11, y: 5, width: 20, height: 9 },
    }),
  );
});
