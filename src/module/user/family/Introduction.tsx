import { statusBarHeight } from '@kelvra/platform';
import { Dimens, NavigationBar } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import type { ScreenProps } from 'pre_box';
import type { ReactNode } from 'react';
import { type ImageStyle, StyleSheet, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { backToOpener, useBack } from '@/component/useBack';
import { look } from '../look';
import { store, useStore } from '../store';
import './familyModels';
import { Footer } from './parts';

export interface FamilyPageParams {
  localFrom?: string;
}

const picture = (uri: string | undefined, style: ImageStyle) =>
  !!uri && <Picture fallback={null} source={{ uri }} style={style} />;

/** What a family account is for, told by the service's four pictures. */
export function Introduction({ button, ...props }: ScreenProps<FamilyPageParams> & { button?: ReactNode }) {
  const { localFrom } = paramsOf(props);
  const back = useBack(props, localFrom === 'UserHomePage' ? { to: 'host' } : backToOpener(localFrom));
  const pictures = useStore(({ familyListModel }) => familyListModel.introduceInfo);
  const load = useLoad(() => store.dispatch.familyListModel.queryIntroduce().then(() => true));
  return (
    <View style={look.page}>
      <LoadView {...load}>
        {() => (
          <View style={styles.content}>
            {picture(pictures.backgroundImgUrl, look.backdrop)}
            {picture(pictures.titleImgUrl, styles.title)}
            {picture(pictures.describeImgUrl, styles.description)}
            <View style={[look.fill, styles.rest]}>{picture(pictures.footerImgUrl, styles.footer)}</View>
            <Footer>{button}</Footer>
          </View>
        )}
      </LoadView>
      <NavigationBar type="simple" gradient noLine style={styles.bar} onLeftClick={back} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: '#FF8B39' },
  title: { width: Dimens.fill_width, height: Dimens.p220, marginTop: statusBarHeight() + Dimens.p88 },
  description: { width: Dimens.fill_width, height: Dimens.p560 },
  rest: { justifyContent: 'center' },
  footer: { width: Dimens.fill_width, height: Dimens.p260 },
  bar: { backgroundColor: 'transparent' },
});
