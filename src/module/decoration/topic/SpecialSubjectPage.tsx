import { paramsOf } from '@/component/page/paramsOf';
import './specialSubjectModel';
import { Dimens, NavigationBar, PageContainer } from 'dovra-design';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { useRefreshed } from '@/component/load';
import { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { useBack } from '@/component/useBack';
import { ApiConfigs, type Id } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { useMessage } from '@/services/bus/useMessage';
import { EventFunc, Page } from '@/services/tracking';
import { type RootState, useStore, useVisitStore } from '../store';
import { SubjectList } from './components/SubjectList';
import { ARTICLE_SUBJECT } from './SpecialSubjectApi';
import { SpecialSubjectImages } from './SpecialSubjectImages';

export interface SpecialSubjectParams {
  id: Id;
  orderId?: Id;
  customerHouseId?: Id;
}

const page_title = '内容专题页';
const trackShare = EventFunc({ name: '点击分享', id: 'action_click_share' });
const trackTarget = EventFunc({ name: '确认分享', id: 'action_confirm_share' });

/** A topic of articles or design cases. */
function SpecialSubjectPage(props: ScreenProps<SpecialSubjectParams>) {
  const { navigation } = props;
  const [{ id, orderId, customerHouseId }] = useState(() => paramsOf<SpecialSubjectParams>(props));
  const { specialSubjectModel: model } = useVisitStore().dispatch;
  const { pageIndicator, data, isHiddenShare } = useStore((root) => root.specialSubjectModel);
  const sheet = useRef<ShareActionSheet>(null);

  const load = useRefreshed(() => model.queryDissertationDetail({ id }), [id], { renews: false });
  // A visitor has no hearts.
  useMessage('action_user_login', () => void load());
  useEffect(() => () => model.clearData(), [model]);
  useEvent('dnaCollectChanged', (heart) => model.setHeart(heart));

  const back = useBack(props, { to: 'pop' });

  function openSheet() {
    trackShare({ page_title });
    sheet.current?.open();
  }

  function share(target: number) {
    trackTarget({
      page_title,
      share_type: target === ShareUtils.share_type.WECHAT_SHARE ? '微信好友' : '微信朋友圈',
    });
    const content = { title: data?.name, desc: data?.desc, url: data?.headImage };
    ShareUtils.share(target, `${ApiConfigs.hostweb}/project?id=${data?.id ?? id}`, content, (isShared) => {
      if (isShared) sheet.current?.close();
    });
  }

  return (
    <View style={PreStyles.container}>
      <NavigationBar
        title="专题推荐"
        onLeftClick={back}
        isRightShow={!isHiddenShare}
        rightShowType="image"
        rightImage={SpecialSubjectImages.share}
        rightImageLabel="分享"
        rightImageStyle={{ width: Dimens.p46, height: Dimens.p46 }}
        onRightClick={openSheet}
      />
      <PageContainer indicator={pageIndicator} onIndicatorPress={load}>
        <SubjectList {...{ navigation, orderId, customerHouseId }} />
      </PageContainer>
      <ShareActionSheet ref={sheet} actionButton={(target) => share(target.id)} />
    </View>
  );
}

export default Page({
  name: page_title,
  value(_, { specialSubjectModel: { data, type } }: RootState) {
    return {
      topic_name: data?.name ?? '',
      topic_type: type === ARTICLE_SUBJECT ? '文章' : 'DNA',
      page_title: '专题推荐',
    };
  },
})(SpecialSubjectPage);
