/*
 * Lists the add-on packages handed over in the navigation parameters, for viewing alone: the rows
 * get disableClick and isHideSelect, and the page passes no selection handler.
 */
import { PreStyles, type ScreenProps } from 'pre_box';
import { ScrollView, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { paramsOf } from '@/component/page/paramsOf';
import { ItemAddBagComponent } from '@/component/row/ItemAddBagComponent';
import { Title } from '@/component/title';
import { useMount } from '@/component/useMount';
import { FunNativeUtils, listOf } from '@/services';
import { Page } from '@/services/tracking';
import type { AddBag } from '../types';

export interface AddBagParams {
  dataList?: AddBag[];
}

/**
 * Serves as the visible title, the tracked path and the page name, so rewording it also changes
 * what is tracked.
 */
const TITLE = '高级选配包';

/** The add-on packages of an order. */
function AddBagPage(props: ScreenProps<AddBagParams>) {
  const { dataList } = paramsOf<AddBagParams>(props);
  // Reports the visit once on mount, not on later renders.
  useMount(() => FunNativeUtils.sendTracker(`/${TITLE}`));
  return (
    <View style={PreStyles.container}>
      <Title title={TITLE} navigation={props.navigation} />
      <ScrollView>
        {withKeys(listOf(dataList)).map(({ item, key }) => (
          <ItemAddBagComponent key={key} rowData={item} disableClick isHideSelect />
        ))}
        <View style={PreStyles.bottomPadding} />
      </ScrollView>
    </View>
  );
}

export default Page({ name: TITLE })(AddBagPage);
