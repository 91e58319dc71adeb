import { PreStyles, type ScreenProps } from 'pre_box';
import { View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import { AfterSalesImages } from '@/component/res';
import { Title } from '@/component/title';
import { Page } from '@/services/tracking';
import { CommentAction, type CommentParams } from './CommentAction';
import { CommentResultComponent, ResultButton } from './components/CommentResultComponent';
import { titleButton } from './components/titleButton';

function CommentFalePage(props: ScreenProps<CommentParams>) {
  const { navigation } = props;
  const params = paramsOf<CommentParams>(props);
  const retry = () =>
    params.urlType === 'rn'
      ? navigation.replace('CommentPage', params)
      : leavePage(navigation, { to: 'pop' });
  return (
    <View style={PreStyles.container}>
      <Title
        title="点评失败"
        isLeftShow={false}
        isRightShow
        {...titleButton}
        rightText="完成"
        onRightClick={() => CommentAction.finish(navigation, params)}
      />
      <CommentResultComponent
        imageSource={AfterSalesImages.fale_icon}
        titleList={['提交失败了，请再试试吧。']}
      >
        <ResultButton text="重试点评" onPress={retry} />
      </CommentResultComponent>
    </View>
  );
}

export default Page({ name: '验收点评失败页' })(CommentFalePage);
