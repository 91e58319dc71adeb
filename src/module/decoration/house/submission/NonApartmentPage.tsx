import { Button } from 'dovra-design';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Title } from '@/component/title/Title';
import { useBackAction } from '@/component/useBackAction';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { openServiceChat } from '../pickers';
import { ResultNote } from './components/ResultNote';

const leave = () => FunNativeUtils.popToHomeView();

/** Tells the owner that nobody has designed a house of this type yet. */
function NonApartmentPage({ navigation }: ScreenProps) {
  useBackAction(navigation, leave);
  return (
    <View style={styles.page}>
      <Title
        title="提交成功"
        isLeftShow={false}
        isRightShow
        rightShowType="text"
        rightText="完成"
        onRightClick={leave}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <ResultNote>
          您的信息我们已收到，该户型方案还在设计中，我们会尽快给出多套方案供您选择，祝您愉快。
        </ResultNote>
        <Button onPress={leave}>回到首页</Button>
        <Button type="second" onPress={openServiceChat}>
          在线客服
        </Button>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  content: { alignItems: 'center', gap: PreDimens.p30, paddingBottom: PreDimens.p60 },
});

export default Page({ name: '户型提交成功-其他户型' })(NonApartmentPage);
