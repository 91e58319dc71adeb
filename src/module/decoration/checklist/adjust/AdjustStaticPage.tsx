import { Picture } from 'dovra-design/core';
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { staticPicture } from '../../info/staticPicture';

export interface AdjustStaticParams {
  type?: number;
}

const NAME = '调整设计将来时静态内容页';

/** Each picture with its width over its height. */
const sheets = [
  { type: 1, title: '修改设计', pictures: { type_one_one: 0.87, type_one_two: 0.83 } },
  { type: 2, title: '随时调整', pictures: { type_two_one: 0.93, type_two_two: 0.8 } },
  { type: 3, title: '调整价格', pictures: { type_three_one: 0.89, type_three_two: 0.77 } },
  { type: 4, title: '更新合同', pictures: { type_four_one: 0.99, type_four_two: 0.74 } },
];

function AdjustStaticPage(props: ScreenProps<AdjustStaticParams>) {
  const [sheet] = useState(() => sheets.find(({ type }) => type === paramsOf(props).type));
  const back = useBack(props, { tabBar: 'before' });
  useEffect(() => void FunNativeUtils.sendTracker(`/${NAME}`), []);
  const width = PreDimens.fill_width;
  return (
    <View style={PreStyles.container}>
      <Title title={sheet?.title ?? ''} onLeftClick={back} />
      <ScrollView>
        {Object.entries(sheet?.pictures ?? {}).map(([name, ratio]) => (
          <Picture
            key={name}
            source={{ uri: staticPicture(`${name}.png`) }}
            style={{ width, height: width / ratio }}
          />
        ))}
      </ScrollView>
    </View>
  );
}

export default Page({ name: NAME })(AdjustStaticPage);
