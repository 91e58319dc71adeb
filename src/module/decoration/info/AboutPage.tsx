import { NavigationBar } from 'dovra-design';
import { BarPicture, Picture } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { BackController } from '@/component/BackController';
import { leavePage } from '@/component/leavePage';
import shareIcon from '@/component/res/images/share_icon.png';
import type { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { appBarStyle, BarMetrics } from '@/component/title';
import { ToastView } from '@/component/toast/ToastView';
import { useBackPressed } from '@/component/useBackPressed';
import { Page } from '@/services/tracking';
import { InfoShareSheet, type SharedPage } from './InfoShareSheet';
import figures from './images/about_figures.png';
import { staticPicture } from './staticPicture';

interface AboutParams {
  /** The host opened the page itself. */
  fromNative?: boolean;
}

const width = PreDimens.fill_width - PreDimens.p80;

/** Height divided by width of each picture. */
const about = { 'about_one.png': 0.9, 'about_two.png': 0.9, 'about_three.png': 0.9 };
const advantages = { 'about_advantage.png': 1.2 };

const share = (): SharedPage => ({
  page: 'WebAboutPage',
  title: '省心、审美、省钱',
  desc: 'Kelvra生活的Tavora装修，我觉得还不错，推荐你们家也看看',
  url: staticPicture('share_about.png'),
});

const Card = ({ pictures }: { pictures: Record<string, number> }) => (
  <View style={styles.card}>
    {Object.entries(pictures).map(([name, proportion]) => (
      <Picture
        key={name}
        source={{ uri: staticPicture(name, width) }}
        style={{ width, height: width * proportion }}
      />
    ))}
  </View>
);

/** The company in a few pictures that belong to the app. */
const AboutPage = ({ navigation, screenProps }: ScreenProps<AboutParams>) => {
  const [fromNative] = useState(() => navigation.state.params?.fromNative);
  const sheet = useRef<ShareActionSheet>(null);
  const toast = useRef<ToastView>(null);
  const back = () => {
    if (fromNative) BackController.backNative();
    else leavePage(navigation, {}, screenProps);
  };
  useBackPressed(navigation, back);

  return (
    <View style={styles.page}>
      <Picture
        source={{ uri: staticPicture('about_background.png', PreDimens.fill_width) }}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={figures} style={styles.figures} />
        <Card pictures={about} />
        <Card pictures={advantages} />
      </ScrollView>
      <NavigationBar
        gradient
        noLine
        style={styles.bar}
        onLeftClick={back}
        rightView={
          <BarPicture
            label="分享"
            source={shareIcon}
            style={styles.share}
            areaStyle={appBarStyle.barButton}
            onPress={() => sheet.current?.open()}
          />
        }
      />
      <InfoShareSheet ref={sheet} share={share} onShared={() => toast.current?.show('分享成功')} />
      <ToastView ref={toast} position="top" />
    </View>
  );
};

export default Page({ name: '关于Kelvra' })(AboutPage);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: PreDimens.p30, paddingTop: BarMetrics.titleBarHeight, paddingBottom: PreDimens.p60 },
  figures: { width: PreDimens.fill_width, height: PreDimens.p360, marginVertical: PreDimens.p30 },
  card: {
    marginHorizontal: PreDimens.p20,
    padding: PreDimens.p20,
    borderRadius: PreDimens.p16,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  bar: { backgroundColor: 'transparent' },
  share: { width: PreDimens.p40, height: PreDimens.p40 },
});
