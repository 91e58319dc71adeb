/*
 * Shows a floor plan in a web frame and talks to it by messages. `jsonParam` goes in when the page
 * has loaded and again whenever it changes; what comes back is either the end-of-load word or a
 * room id. A loading cover lies over the frame until that word, an error or the time limit removes
 * it.
 */
import { WebFrame } from '@kelvra/platform';
import { LoadingPicture } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { looks } from '../components/demandLooks';
import { SubmitDesignImages } from '../SubmitDesignImages';

interface HouseLayoutWebViewProps {
  url?: string;
  jsonParam: string;
  /** Gets the id of a tapped room. */
  messageCallback?(roomId: string): void;
  WebStyle?: { width: number; height: number };
}

const LONGEST_WAIT = 5000;
const wholeWindow = { width: PreDimens.fill_width, height: PreDimens.fill_height };

const renderError = () => (
  <View style={[looks.centered, styles.cover]}>
    <Image source={SubmitDesignImages.planLost} style={styles.picture} />
    <Text style={looks.note}>网络不好，小Kel迷路啦！</Text>
  </View>
);

/** The service's floor-plan page. */
export function HouseLayoutWebView({
  url,
  jsonParam,
  messageCallback,
  WebStyle = wholeWindow,
}: HouseLayoutWebViewProps) {
  const frame = useRef<WebFrame>(null);
  const [isLoading, setIsLoading] = useState(true);

  // Keeps a loaded page up to date, for example when a room gets another name. At mount the page
  // may not be listening yet, which is why `onLoadEnd` posts the same text again.
  useEffect(() => frame.current?.postMessage(jsonParam), [jsonParam]);
  // Lifts the cover after 5 seconds even if the page never reports. The timer starts once, at
  // mount, so a later `url` neither restarts it nor brings the cover back.
  useEffect(() => {
    const timer = setTimeout(() => setIsLoading(false), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);

  const hear = (text: string) => {
    // Other text is dropped unless it consists of digits alone: `12` reaches the callback,
    // `room12` doesn't.
    if (text === 'houseLoadEnd') setIsLoading(false);
    else if (/^\d+$/.test(text)) messageCallback?.(text);
  };

  return (
    <View style={[styles.box, WebStyle]}>
      {url ? (
        <WebFrame
          ref={frame}
          source={{ uri: url }}
          bounces={false}
          onLoadEnd={() => frame.current?.postMessage(jsonParam)}
          onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
          onError={() => setIsLoading(false)}
          renderError={renderError}
        />
      ) : null}
      {url && isLoading ? (
        <View style={[looks.centered, styles.cover]}>
          <LoadingPicture size={PreDimens.p160} />
          <Text style={looks.note}>加载中，请稍后......</Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center' },
  cover: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    gap: PreDimens.p20,
    backgroundColor: PreColors.white,
  },
  picture: { width: PreDimens.p300, height: PreDimens.p300 },
});
