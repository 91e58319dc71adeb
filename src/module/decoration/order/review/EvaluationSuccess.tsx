import type { ScreenProps } from 'pre_box';
import { View } from 'react-native';
import { ResultView } from '@/component/page/views/ResultView';
import { ResImages } from '@/component/res';
import { Title } from '@/component/title/Title';
import { Page } from '@/services/tracking';
import { looks } from '@/shared/goodsOrder/looks';

const EvaluationSuccess = ({ navigation }: ScreenProps) => (
  <View style={looks.whitePage}>
    <Title title="评价成功" navigation={navigation} />
    <ResultView
      picture={ResImages.icon_success_big}
      title="感谢您的评价~"
      subTitle="您可以在订单详情页中查看您的评价"
    />
  </View>
);

export default Page({ name: '评价成功' })(EvaluationSuccess);
