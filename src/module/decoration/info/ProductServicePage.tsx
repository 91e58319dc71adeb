import type { ScreenProps } from 'pre_box';
import { ask } from '@/services';
import { Page } from '@/services/tracking';
import { InfoPage } from './InfoPage';
import { InfoScroll } from './InfoScroll';
import { InfoService } from './InfoService';
import { type SharedPage, WECHAT_SHARE } from './InfoShareSheet';
import { ProportionImage } from './ProportionImage';
import { playStory } from './playStory';
import { brandThumbnail } from './staticPicture';

const name = '产品服务';
const promise = 'Kelvra生活Tavora，给你更好的置家服务体验';

const share = (target: number): SharedPage => ({
  page: 'WebProductServicePage',
  title: target === WECHAT_SHARE ? '省心、审美、省钱' : promise,
  desc: promise,
  url: brandThumbnail(),
});

const ProductServicePage = ({ navigation }: ScreenProps) => (
  <InfoPage
    navigation={navigation}
    title={name}
    load={() => ask(InfoService.queryProductService, null)}
    share={share}
  >
    {({ topImage, resourceList, bottomImage }) => (
      <InfoScroll last={bottomImage}>
        <ProportionImage {...topImage} />
        {resourceList?.map((story) => (
          <ProportionImage
            key={story.resourceName}
            url={story.coverImage}
            proportion={story.proportion}
            onClick={() => playStory(story, name)}
          />
        ))}
      </InfoScroll>
    )}
  </InfoPage>
);

export default Page({ name })(ProductServicePage);
