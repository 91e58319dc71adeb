import type { ScreenProps } from 'pre_box';
import { useState } from 'react';
import { paramsOf } from '@/component/page/paramsOf';
import { ask } from '@/services';
import { EventFunc, Page } from '@/services/tracking';
import { CampaignPage, type CampaignParams } from './CampaignPage';
import { InfoService } from './InfoService';

const reportClick = EventFunc({ name: '点击活动按钮', id: 'action_huodong_button_click' });

const ActivityTemplatePage = (props: ScreenProps<CampaignParams>) => {
  const [{ id }] = useState(() => paramsOf<CampaignParams>(props));
  return (
    <CampaignPage
      navigation={props.navigation}
      load={() => ask(InfoService.queryTemplateAdInfo, { id })}
      read={({ pageTitle, pageContent, buttonInfo, shareTitle, shareSubTitle, shareIcon }) => ({
        title: pageTitle,
        pictures: pageContent?.imgList,
        button: buttonInfo,
        share: { title: shareTitle, desc: shareSubTitle, icon: shareIcon },
      })}
      webPage={`WebActivityTemplate?templateId=${id}`}
      onButtonPress={() => reportClick({ id })}
    />
  );
};

export default Page({
  name: '新活动配置页',
  value: ({ navigation }: ScreenProps<CampaignParams>) => ({ activityId: navigation.state.params?.id }),
})(ActivityTemplatePage);
