import { PreDimens, PreImage, PreListView, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Title } from '@/component/title/Title';
import { useBack } from '@/component/useBack';
import { Page } from '@/services/tracking';
import type { CraftStandard } from './CraftStandardData';

interface StandardDetailParams {
  standardDetail?: CraftStandard;
}

const renderPicture = ({ imageUrl, imageDesc }: CraftStandard['imageList'][number]) => (
  <View style={styles.entry}>
    <PreImage uri={imageUrl} style={styles.picture} />
    <Text style={styles.text}>{imageDesc}</Text>
  </View>
);

/** The pictures of one craft standard, each with what it shows. */
function TechnologicalStandardDetailPage(props: ScreenProps<StandardDetailParams>) {
  const [standard] = useState(props.navigation.state.params?.standardDetail);
  const back = useBack(props);
  return (
    <View style={styles.page}>
      <Title title={standard?.title} onLeftClick={back} />
      {standard ? (
        <PreListView
          data={standard.imageList}
          keyProps="imageUrl"
          numColumns={2}
          noRefresh
          renderRow={renderPicture}
          ListFooterComponent={<View style={styles.footer} />}
        />
      ) : null}
    </View>
  );
}

export default Page({ name: '工艺标准详情' })(TechnologicalStandardDetailPage);

const width = (PreDimens.fill_width - 3 * PreDimens.p28) / 2;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  entry: { width, marginTop: PreDimens.p40, marginLeft: PreDimens.p28 },
  picture: { width, height: (width * 140) / 166, borderRadius: PreDimens.p8 },
  text: { marginTop: PreDimens.p28, fontSize: PreDimens.p28, lineHeight: PreDimens.p42, color: '#666666' },
  footer: { height: PreDimens.p200 },
});
