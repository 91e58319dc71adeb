import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ResImages } from '@/component/res';
import { Title } from '@/component/title';
import { lifeStyles } from '@/shared/life/lifeStyles';
import { LifeImages } from '../LifeImages';

export default function InspirationResultPage(props: ScreenProps) {
  return (
    <View style={lifeStyles.page}>
      <Title {...props} title="参与征集" />
      <View style={styles.content}>
        <Image source={LifeImages.result_girls} style={styles.picture} />
        <View style={styles.box}>
          <Text style={lifeStyles.body}>
            您的投稿已经提交， 我们的小编可有的忙啦， 发表后我们会尽快通知您
          </Text>
          <Image source={ResImages.icon_success} style={styles.ok} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: PreDimens.p30, marginTop: PreDimens.p250 },
  picture: { width: 140, height: 140 },
  box: {
    width: PreDimens.p420,
    padding: PreDimens.p30,
    borderWidth: 1,
    borderRadius: PreDimens.p20,
    borderColor: PreColors.main_orange,
  },
  ok: { position: 'absolute', right: -14, bottom: -14, width: 36, height: 36 },
});
