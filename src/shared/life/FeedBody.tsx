/*
 * Lays out the life home page from data it is handed: category buttons, banners, editors' picks,
 * posts, then one block per article category. It keeps no state of its own. Presses go either to
 * the `links` of the caller or straight to the host through FunNativeUtils. `isTab` decides how
 * videos open, whether empty top sections show grey shapes, and which name a post prefers.
 */
import { PreDimens } from 'pre_box';
import { GradientView } from '@/component/basic/GradientView';
import type { Id } from '@/services';
import { FunNativeUtils } from '@/services';
import { LifeArticleCard, LifeArticleRow } from './articleCards';
import { Banners, CardRow, CategoryButtons, GreyShapes, LifeSectionHeader } from './feedSections';
import type { LifeCategory } from './records';
import {
  type LifeArticleItem,
  type LifeBanner,
  type LifeHomeData,
  type ShareOrderPost,
  VIDEO_CATEGORY,
} from './records';
import { ShowMyHomeCard } from './ShowMyHomeCard';

export interface LifeLinks {
  /**
   * `articleType` is a label made of the place the press came from and 详情, such as 编辑精选详情.
   */
  article(articleId: Id, articleType: string): void;
  category(category: LifeCategory): void;
  posts(): void;
  post(post: ShareOrderPost): void;
}

interface FeedBodyProps {
  home: LifeHomeData;
  posts: ShareOrderPost[];
  isTab: boolean;
  links: LifeLinks;
}

export function FeedBody({ home, posts, links, isTab }: FeedBodyProps) {
  const { categoryList, bannerList, recommendList, commonArticleList } = home;
  // Reads only `categoryId`, so it serves whole sections as well as single articles. Outside the
  // tab it is false, and a video article then opens like any other article.
  const isVideo = ({ categoryId }: LifeArticleItem) => isTab && categoryId === VIDEO_CATEGORY;
  // A missing `from` leaves just 详情 as the label, and a missing id is passed on as an empty
  // string.
  const open = (article: LifeArticleItem, from?: string | null) => {
    if (isVideo(article))
      FunNativeUtils.redirectVideoPage(
        JSON.stringify({ videoUrl: article.videoUrl, videoTitle: article.title }),
      );
    else links.article(article.articleId ?? '', `${from ?? ''}详情`);
  };
  // A banner that is not of type 1 and has no `pageUrl` does nothing when pressed.
  const openBanner = ({ type, articleId, pageUrl }: LifeBanner) => {
    if (type === 1) links.article(articleId ?? '', 'banner轮播详情');
    else if (pageUrl) FunNativeUtils.skipToBannerDetail(pageUrl);
  };
  const cards = (articles: LifeArticleItem[], from?: string | null, isSmall?: boolean) => (
    <CardRow>
      {articles.map((article) => (
        <LifeArticleCard
          key={article.articleId}
          data={article}
          isSmall={isSmall}
          isVideo={isVideo(article)}
          action={() => open(article, from)}
        />
      ))}
    </CardRow>
  );
  // Stays null without picks, so that in the tab `??` can put grey shapes in their place.
  const picks = recommendList?.length ? (
    <LifeSectionHeader label="编辑精选">{cards(recommendList, '编辑精选')}</LifeSectionHeader>
  ) : null;
  // The four category shapes share what 76 leaves: 20 of left margin, three gaps of 12, and 20
  // free at the right. A fill width of 360 makes each 71 wide. Further down, a section that is not
  // a horizontal row lists at most its first three articles.
  return (
    <>
      {categoryList?.length ? (
        <CategoryButtons
          data={categoryList}
          open={links.category}
          openPosts={isTab ? undefined : links.posts}
        />
      ) : (
        isTab && <GreyShapes count={4} width={(PreDimens.fill_width - 76) / 4} height={50} />
      )}
      {bannerList?.length ? (
        <Banners data={bannerList} open={openBanner} />
      ) : (
        isTab && <GreyShapes count={2} width={PreDimens.fill_width * 0.84} height={PreDimens.p220} />
      )}
      {isTab ? (
        (picks ?? (
          <>
            <GreyShapes count={1} width={50} height={15} />
            {[218, 50, 15].map((height) => (
              <GreyShapes key={height} count={2} width={280} height={height} />
            ))}
          </>
        ))
      ) : (
        <GradientView>{picks}</GradientView>
      )}
      {posts.length > 0 && (
        <LifeSectionHeader label="我秀我家" action={links.posts}>
          <ShowMyHomeCard data={posts} prefersNickName={!isTab} action={links.post} />
        </LifeSectionHeader>
      )}
      {commonArticleList?.map((section) => (
        <LifeSectionHeader
          key={section.categoryId}
          label={section.categoryName}
          action={() => links.category(section)}
        >
          {section.sortMode === 1 || isVideo(section)
            ? cards(section.articleList ?? [], section.categoryName, true)
            : section.articleList
                ?.slice(0, 3)
                .map((article) => (
                  <LifeArticleRow
                    key={article.articleId}
                    data={article}
                    action={() => open(article, section.categoryName)}
                  />
                ))}
        </LifeSectionHeader>
      ))}
    </>
  );
}
