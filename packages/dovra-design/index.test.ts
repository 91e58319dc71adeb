import * as kit from 'dovra-design';
import { expect, test } from 'vitest';

test('the kit offers its forty members and nothing else', () => {
  const members =
    'ActionSheet AlertModal Animated AppRegistry Button CheckBox Clipboard Colors Config Dimens DropDown FlatList ' +
    'Icon Image ImageBackground InnerScrollView LayoutAnimation Linking Message Modal NavigationBar PageContainer ' +
    'PageIndicator PageIndicatorStatus PanResponder PixelRatio Platform RecyclerViewPager RefreshLayout ' +
    'RefreshListView RefreshScrollView Router ScrollView Selector StyleSheet Text Toast View ViewPager WebView';
  expect(Object.keys(kit).sort()).toEqual(members.split(' '));
});
