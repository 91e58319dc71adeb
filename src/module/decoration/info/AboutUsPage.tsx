import type { ScreenProps } from 'pre_box';
import { ask } from '@/services';
import { Page } from '@/services/tracking';
import { InfoPage } from './InfoPage';
import { InfoScroll } from './InfoScroll';
import { InfoService } from './InfoService';
import { type SharedPage, WECHAT_SHARE } from './InfoShareSheet';
import { ProportionImages } from './ProportionImage';
import { brandThumbnail } from './staticPicture';

const invitation = '只为给你更好的家，一起走进Kelvra了解一下吧。';

const share = (target: number): SharedPage => ({
  page: 'WebAboutUsPage',
  title: target === WECHAT_SHARE ? '一站式置家服务平台' : invitation,
  desc: invitation,
  url: brandThumbnail(),
});

const AboutUsPage = ({ navigation }: ScreenProps) => (
  <InfoPage
    navigation={navigation}
    title="关于Kelvra"
    load={() => ask(InfoService.queryAboutUs, null)}
    share={share}
  >
    {({ imageList }) =>
      imageList?.length ? (
        <InfoScroll last={imageList.at(-1)}>
          <ProportionImages pictures={imageList.slice(0, -1)} />
        </InfoScroll>
      ) : null
    }
  </InfoPage>
);

export default Page({ name: '关于Kelvra' })(AboutUsPage);
