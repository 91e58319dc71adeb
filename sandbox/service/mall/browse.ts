/*
 * Serves the art mall's browsing: the home, categories, products, the filtered list of works and
 * the artists' pages. Works come from one list of those on sale, and the exported helpers turn
 * works and artists into the client's rows. Filter ids are positions plus one in the lists of
 * styles and prices, so reordering those lists changes what an id means.
 */
import { number, Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { pageOf } from '../page';
import { type Artist, artists, artStyles } from '../pictures/art/paintings';
import { type ArtworkOffer, artworks } from './artworks';
import { categories, products } from './products';

/**
 * Each limit is exclusive and the first one above the price decides, so the order must stay
 * ascending: a work at exactly 1000 falls into section 2. Infinity at the end gives every price a
 * section.
 */
const priceSections = [
  ['1000元以内', 1000],
  ['1000-2000元', 2000],
  ['2000-5000元', 5000],
  ['5000-1万元', 10_000],
  ['1万元-2万元', 20_000],
  ['2万元以上', Number.POSITIVE_INFINITY],
] as const;

export const styleTypes = artStyles.map((styleName, index) => ({ styleId: index + 1, styleName }));

/**
 * Computed once on loading, so a work taken off sale later would stay in it. Works without stock
 * are kept.
 */
const onSale = artworks.filter(({ isOffSale }) => !isOffSale);
/**
 * The home uses the third work of each artist for a banner, so every artist needs at least three
 * on sale.
 */
export const worksBy = (artist: Artist) => onSale.filter((work) => work.artist === artist);

/** An empty list of ids admits everything. */
const admits = (ids: unknown, id: number) =>
  !Array.isArray(ids) || !ids.length || ids.map(Number).includes(id);
export const hasStyle = (work: ArtworkOffer, ids: unknown) => admits(ids, artStyles.indexOf(work.style) + 1);

export const artworkRow = (work: ArtworkOffer) => ({
  worksId: work.id,
  worksPicUrl: work.image,
  worksName: work.name,
  price: work.price,
  artistName: work.artist.name,
  widthHeightRatio: work.width / work.height,
});

export const artistInfo = (artist: Artist) => ({
  artistId: artist.id,
  artistName: artist.name,
  personPicUrl: artist.portrait,
  totalWorksNum: worksBy(artist).length,
});

const frontCategories = categories.map(({ id, name, sample }) => ({
  frontCategoryName: name,
  frontCategoryIcon: `picture://art-product/${sample}`,
  frontCategoryImage: `picture://art-category/${sample}`,
  artCategoryInfo: [{ artCategoryId: id, artCategoryName: name }],
}));

/**
 * Words are encoded one by one, so that a slash within a text doesn't split the path.
 */
const banner = (worksId: number, ...words: string[]) =>
  `picture://art-banner/${worksId}/${words.map(encodeURIComponent).join('/')}`;

/** The home shows them in rows of two, so neighbours have a like format. */
const featured = [6101, 6108, 6107, 6116, 6110, 6119, 6102, 6117, 6109, 6113];

export const browse: Handlers = {
  '/DovraMall/queryArtMall': () => ({
    bannerList: [
      {
        picUrl: banner(6109, '把艺术带回家', '为空着的那面墙，选一幅原作'),
        bannerUrl: 'rn://mall/ArtworkList',
      },
      { picUrl: banner(6107, '艺术定制', '喜欢的画，也可以天天用'), bannerUrl: 'rn://mall/ArtCustomization' },
      {
        picUrl: banner(6115, '千里青绿', '沈砚秋新作，仅此一幅'),
        bannerUrl: 'rn://mall/ArtProductDetail?worksId=6115',
      },
    ],
    frontCategoryInfoList: frontCategories,
    artistRecommendInfoList: artists.map((artist) => ({
      artistId: artist.id,
      recommendImage: banner(worksBy(artist)[2].id, artist.name, artist.introduction),
    })),
    artList: featured.flatMap((id) => onSale.filter((work) => work.id === id)).map(artworkRow),
  }),
  '/DovraMall/queryFrontCategoryList': ({ pageNo, pageSize }) => ({
    frontCategoryInfo: pageOf(frontCategories, pageNo, pageSize).items,
  }),
  '/DovraMall/queryProductList': ({ artCategoryInfo }) => {
    // Without categories the list stays empty and no product is found, unlike the filters for
    // works, where an empty list admits everything.
    const ids = Array.isArray(artCategoryInfo)
      ? artCategoryInfo.map((info) => number(info?.artCategoryId))
      : [];
    // Products carry the name of their category, so the ids asked for are matched through the
    // categories.
    return products
      .filter(({ category }) => categories.some(({ id, name }) => name === category && ids.includes(id)))
      .map(({ id, name, pictures, price }) => ({
        productId: id,
        productName: name,
        productPicUrl: pictures,
        minPrice: price,
      }));
  },
  '/DovraMall/queryArtTypes': () => ({
    styleTypeList: styleTypes,
    priceSectionList: priceSections.map(([description], index) => ({ id: index + 1, description })),
  }),
  '/DovraMall/queryArtList': (body) => {
    // All conditions must hold together. Artist 0 stands for any artist, and an empty search text
    // matches every name.
    const found = onSale.filter(
      (work) =>
        hasStyle(work, body.styleList) &&
        admits(body.priceRangeList, priceSections.findIndex(([, limit]) => work.price < limit) + 1) &&
        (number(body.freeEx) !== 1 || work.isFreeExchange) &&
        [0, work.artist.id].includes(number(body.artistId)) &&
        work.name.includes(text(body.likeWorksName).trim()),
    );
    // 1 sorts by rising price and 2 by falling; other values give 0, which leaves the works in
    // their catalogue order because the sort is stable.
    const direction = [0, 1, -1][number(body.priceSort)] ?? 0;
    // Sorts in place, which leaves onSale untouched because filter has made a new array.
    found.sort((a, b) => direction * (a.price - b.price));
    // The total counts all matches, not just those on the page.
    return {
      list: pageOf(found, body.pageNo, body.pageSize).items.map(artworkRow),
      totalCount: found.length,
    };
  },
  '/DovraMall/queryArtistInfo': ({ artistId }) => {
    // Artists are found even if none of their works is on sale; the total is then 0.
    const artist = artists.find(({ id }) => id === number(artistId));
    if (!artist) throw new Refusal('艺术家不存在');
    return {
      ...artistInfo(artist),
      introduction: artist.introduction,
      introductionHtml: `<p>${artist.story}</p>`,
    };
  },
};
