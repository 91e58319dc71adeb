import type { ScreenProps } from 'pre_box';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import type { Id } from '@/services';
import { uploadProfiles } from '@/services/upload';
import { PublishForm } from './PublishForm';

export default function PublishCollectPage(props: ScreenProps<{ topicId: Id }>) {
  const { navigation } = props;
  const showResult = (): void => navigation.replace('InspirationResultPage');
  return (
    <PublishForm
      navigation={navigation}
      title="发表专题"
      label="＃参与征集＃"
      placeholder="生活点滴处处彰显家的温馨，一起来唠唠家的故事吧～"
      maxPictures={20}
      profile={uploadProfiles.topicContribution}
      details={{ type: 1, topicId: paramsOf(props).topicId }}
      onCancel={() => leavePage(navigation)}
      onPublished={showResult}
    />
  );
}
