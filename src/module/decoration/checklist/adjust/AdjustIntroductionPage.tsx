import { Colors } from 'dovra-design';
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { backToOpener, useBack } from '@/component/useBack';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';

export interface AdjustIntroductionParams {
  localFrom?: string;
}

const NAME = '调整设计介绍';

const points = [
  [DecorationHomeImages.adjust_one, '可以在预选设计的基础上', '进行局部调整，或全部重选'],
  [DecorationHomeImages.adjust_two, '在方案确认前均可随时调整', '不限调整次数'],
  [DecorationHomeImages.adjust_three, '您可以根据家里的装修预算', '重新确定整体价格'],
  [DecorationHomeImages.adjust_four, '每次提交调整后', '系统都会自动更新合同'],
] as const;

function AdjustIntroductionPage(props: ScreenProps<AdjustIntroductionParams>) {
  const [{ localFrom }] = useState(() => paramsOf(props));
  const back = useBack(props, { ...backToOpener(localFrom), popsTracker: 1 });
  useEffect(() => void FunNativeUtils.sendTracker(`/${NAME}`), []);
  return (
    <View style={PreStyles.container}>
      <Title title={NAME} onLeftClick={back} />
      <ScrollView contentContainerStyle={styles.list}>
        {points.map(([picture, hint, statement]) => (
          <View key={hint} style={styles.row}>
            <Image source={picture} resizeMode="contain" style={styles.picture} />
            <View style={styles.texts}>
              <Text style={styles.hint}>{hint}</Text>
              <Text style={styles.statement}>{statement}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const { p12, p20, p24, p28, p40, p60, p200, p240 } = PreDimens;

const styles = StyleSheet.create({
  list: { paddingTop: p20 },
  row: { flexDirection: 'row', gap: p40, marginTop: p40, marginHorizontal: p40 },
  picture: { width: p240, height: p200 },
  texts: { flex: 1, gap: p12, marginTop: p60 },
  hint: { fontSize: p24, color: Colors.LightDark },
  statement: { fontSize: p28, fontWeight: 'bold', color: Colors.Dark },
});

export default Page({ name: NAME })(AdjustIntroductionPage);
