/*
 * Shows a charity project's web page in a frame and offers to share it. The frame's address is not
 * known at first: it is built from `webUrl` once the host has delivered a token, and stays empty
 * until then. Messages that the page posts go to openPostedLink. The share sheet is driven through
 * a ref, opened from the title bar and closed after a successful share.
 */
import { isWebAddress } from '@kelvra/platform';
import { NavigationBar } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import type { ShareTarget } from '@/component/sheet/shareTargets';
import { useBack } from '@/component/useBack';
import { SiteFrame } from '@/component/web/SiteFrame';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { staticPicture } from '../info/staticPicture';
import { CharityImages } from './CharityImages';
import { openPostedLink, projectAddress, sharedAddress } from './projectLinks';

export interface CharityProjectParams {
  webUrl?: string;
  title?: string;
  shareDesc?: string;
  shareImageUrl?: string;
}

/** The project's own web page, which leads on to a solution by posting route URLs. */
function CharityProjectPage(props: ScreenProps<CharityProjectParams>) {
  // Params may be missing altogether, and `webUrl` defaults to an empty string, so the code below
  // can treat it as text.
  const { webUrl = '', title, shareDesc, shareImageUrl } = props.navigation.state.params ?? {};
  const back = useBack(props, { to: 'pop' });
  const sheet = useRef<ShareActionSheet>(null);
  const [address, setAddress] = useState('');

  useEffect(() => {
    // Anything that is not a web address requests no token and leaves the frame's address empty. A
    // changed `webUrl` runs this again.
    if (isWebAddress(webUrl)) FunNativeUtils.fetchToken((token) => setAddress(projectAddress(webUrl, token)));
  }, [webUrl]);

  // The defaults use `||`, so an empty title, description or picture is replaced just like a
  // missing one.
  function share({ id }: ShareTarget) {
    const content = {
      title: title || '梦想小屋·Kel心公益',
      desc: shareDesc || 'Kelvra生活“事实孤儿”房屋改造项目',
      url: shareImageUrl || staticPicture('charity_share.png'),
    };
    // Builds the shared link from `webUrl` and not from `address`, which was made with this user's
    // token. The sheet closes only when sharing is reported as done; otherwise it stays open for
    // another choice.
    ShareUtils.share(id, sharedAddress(webUrl), content, (isShared) => isShared && sheet.current?.close());
  }

  return (
    <View style={PreStyles.container}>
      <NavigationBar
        title={title}
        onLeftClick={back}
        rightView={
          <Press aria-label="分享" onPress={() => sheet.current?.open()} style={styles.share}>
            <Image source={CharityImages.share} style={styles.icon} />
          </Press>
        }
      />
      <SiteFrame url={address} onMessage={({ nativeEvent }) => openPostedLink(nativeEvent)} />
      <ShareActionSheet ref={sheet} actionButton={share} />
    </View>
  );
}

/**
 * The pressable area is larger than the icon centred in it, which makes it easier to hit.
 */
const styles = StyleSheet.create({
  share: { ...PreStyles.center, width: PreDimens.p100, height: PreDimens.p88 },
  icon: { width: PreDimens.p40, height: PreDimens.p40 },
});

export default Page({ name: '公益项目' })(CharityProjectPage);
