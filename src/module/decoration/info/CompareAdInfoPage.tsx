import type { ScreenProps } from 'pre_box';
import { useState } from 'react';
import { paramsOf } from '@/component/page/paramsOf';
import { ask } from '@/services';
import { EventFunc, Page } from '@/services/tracking';
import { CampaignPage, type CampaignParams } from './CampaignPage';
import { InfoService } from './InfoService';

const reportClick = EventFunc({ name: '联系小Kel-3亿活动', id: 'action_huodong_3yi_kefu' });

const CompareAdInfoPage = (props: ScreenProps<CampaignParams>) => {
  const [{ id }] = useState(() => paramsOf<CampaignParams>(props));
  return (
    <CampaignPage
      navigation={props.navigation}
      load={() => ask(InfoService.queryCompareAdInfo, { id })}
      read={({ title, subTitle, icon, imgList, buttonInfo }) => ({
        title,
        pictures: imgList,
        button: buttonInfo,
        share: { title, desc: subTitle, icon },
      })}
      webPage={`WebCompareAdInfo?id=${id}`}
      onButtonPress={() => reportClick({ id })}
    />
  );
};

export default Page({
  name: '3亿活动',
  value: ({ navigation, screenProps }: ScreenProps<CampaignParams>) => ({
    id: navigation.state.params?.id ?? screenProps?.id,
  }),
})(CompareAdInfoPage);
