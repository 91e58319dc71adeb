import { PreStyles, type ScreenProps } from 'pre_box';
import { Fragment, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { Page } from '@/services/tracking';
import { ListSectionHeader } from './components/ListSectionHeader';
import { SkuSection } from './components/SkuListRow';
import { basicHardRows } from './rows/basicRows';
import type { ChecklistSpace } from './types';

export interface HardListParams {
  spaceDesignList?: ChecklistSpace[];
}

function HardListPage(props: ScreenProps<HardListParams>) {
  const { navigation } = props;
  const [{ spaceDesignList }] = useState(() => paramsOf(props));
  const back = useBack(props);
  return (
    <View style={PreStyles.container}>
      <Title title="硬装清单" onLeftClick={back} />
      <ScrollView>
        {(Array.isArray(spaceDesignList) ? spaceDesignList : []).map((space, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no id and keep their order
          <Fragment key={index}>
            <ListSectionHeader isHard text={space.spaceUsageName} />
            <SkuSection rows={basicHardRows(space)} navigation={navigation} />
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

export default Page({ name: '硬装列表' })(HardListPage);
