import { FootBar } from 'dovra-design/core';
import { addQuery, type Navigation, PreDimens } from 'pre_box';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FunNativeUtils, isOwnAddress, UrlDispatcher } from '@/services';
import { InfoPage } from './InfoPage';
import type { CampaignButton, SizedPicture } from './InfoService';
import { ProportionImage, ProportionImages, withProportion } from './ProportionImage';
import { brandThumbnail } from './staticPicture';

export interface CampaignParams {
  id?: string | number;
}

interface Campaign {
  title?: string;
  pictures?: SizedPicture[] | null;
  button?: CampaignButton | null;
  /** What is missing here has a text and a picture that fit every campaign. */
  share: { title?: string; desc?: string; icon?: string };
}

interface CampaignPageProps<Info> {
  // biome-ignore lint/suspicious/noExplicitAny: only the shell reads the params
  navigation: Navigation<any>;
  load: () => Promise<Info>;
  read: (info: Info) => Campaign;
  /** The page's web version on the activity site, with its query. */
  webPage: string;
  onButtonPress: () => void;
}

/** The user's token is only added to our own URLs; a visitor gets no further. */
function openButton({ isNeedToken, buttonOpenUrlForApp: url = '' }: CampaignButton): void {
  if (!isNeedToken) {
    UrlDispatcher.push(url);
    return;
  }
  FunNativeUtils.fetchTokenEvents((token) => {
    if (token) UrlDispatcher.push(isOwnAddress(url) ? addQuery(url, { token }) : url);
  });
}

function CampaignView({ pictures, button, onButtonPress }: Campaign & { onButtonPress: () => void }) {
  const picture = button && withProportion({ ...button, url: button.buttonImgUrl });
  // The button lies over the pictures; without this space the last one would never be seen whole.
  const paddingBottom = PreDimens.fill_width * (picture?.proportion ?? 0);
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={{ paddingBottom }}>
        <ProportionImages pictures={pictures?.map(withProportion) ?? []} />
      </ScrollView>
      {button ? (
        <FootBar style={styles.button}>
          <ProportionImage
            {...picture}
            onClick={() => {
              openButton(button);
              onButtonPress();
            }}
          />
        </FootBar>
      ) : null}
    </View>
  );
}

/** A run of pictures, and a button at the bottom edge that leads on. */
export const CampaignPage = <Info,>({ read, webPage, onButtonPress, ...page }: CampaignPageProps<Info>) => (
  <InfoPage
    {...page}
    title={(info) => read(info).title}
    share={(_, info) => {
      const { title, desc, icon } = read(info).share;
      return {
        page: webPage,
        title: title || '方案大比拼',
        desc: desc || "精美设计方案，总有一套适合你~'",
        url: icon || brandThumbnail(),
      };
    }}
  >
    {(info) => <CampaignView {...read(info)} onButtonPress={onButtonPress} />}
  </InfoPage>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  button: { position: 'absolute', bottom: 0 },
});
