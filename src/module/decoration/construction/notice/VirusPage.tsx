import { PageContainer } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { Page } from '@/services/tracking';
import { store, useStore } from '../../store';
import './virusModel';

export interface VirusParams {
  localFrom?: string;
}

const propertiesKey = 'business.properties.delivery.notice.detail';

/** The service's notice to the owners of building sites. Its second picture is the footer. */
function VirusPage(props: ScreenProps<VirusParams>) {
  const { navigation } = props;
  const { localFrom } = paramsOf<VirusParams>(props);
  const { imageList } = useStore((state) => state.virusModel.propertiesValue);
  const load = useLoad(() =>
    store.dispatch.virusModel.getPropertiesByKey({ propertiesKey }).then(() => true),
  );
  const back = useBack({ navigation }, { to: localFrom ? 'pop' : 'host' });

  const pictures: string[] = Array.isArray(imageList) ? imageList : [];
  return (
    <View style={PreStyles.container}>
      <Title title="公告详情" noLine onLeftClick={back} />
      <PageContainer indicator={pictures.length ? null : load} onIndicatorPress={load.retry}>
        <View style={styles.body}>
          {pictures.map((uri, index) => (
            <Picture
              fallback={null}
              key={uri}
              source={{ uri }}
              resizeMode="contain"
              style={index === 1 ? styles.footer : styles.row}
            />
          ))}
        </View>
      </PageContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', overflow: 'hidden', backgroundColor: '#F6F7F8' },
  row: { width: PreDimens.fill_width - PreDimens.p140, height: PreDimens.p624, marginTop: PreDimens.p100 },
  footer: { position: 'absolute', bottom: 0, width: '100%', height: PreDimens.p460 },
});

export default Page({ name: '疫情公告详情' })(VirusPage);
