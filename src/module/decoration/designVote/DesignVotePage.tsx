/*
 * Shows a column of designs that a user can like. The designs are built in the code; only the ids
 * of the liked ones are loaded, and until they arrive the page shows the loading view. Each heart
 * is derived from that list of ids, and a press stores the id and then replaces the whole list
 * with what addLike resolves to.
 */
import { Colors, Dimens } from 'dovra-design';
import { PreImage, PreStyles, PreTouchLayout, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { BasePage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { ResImages } from '@/component/res';
import { Title } from '@/component/title';
import { backToOpener, useBack } from '@/component/useBack';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { icon_left_arrow } from '../house/HouseImages';
import { staticPicture } from '../info/staticPicture';
import { DecorateImages } from '../res/DecorateImages';
import { addLike, readLikes } from './likes';

export interface DesignVoteParams {
  localFrom?: string;
}

/**
 * Gives four designs that differ only in productId, 1 to 4. These ids are the ones kept as likes,
 * so changing them would detach the likes already stored.
 */
const sampleDesigns = () =>
  [1, 2, 3, 4].map((productId) => ({
    productId,
    headImgUrl: staticPicture('sample_design.png'),
    style: '现代',
    name: '晨光里的现代三居',
    praise: '描述',
  }));

/** The likes stay on the device. */
function DesignVotePage(props: ScreenProps<DesignVoteParams>) {
  const [{ localFrom }] = useState(() => paramsOf<DesignVoteParams>(props));
  // Undefined means not read yet, while an empty array means that nothing is liked and does show
  // the designs.
  const [productIdCacheArr, setLikes] = useState<number[]>();
  const back = useBack(props, backToOpener(localFrom));
  // Runs once on mount. The tracking call isn't awaited, so reading the likes starts right after
  // it.
  useEffect(() => {
    FunNativeUtils.sendTracker('/设计投票');
    readLikes().then(setLikes);
  }, []);

  return (
    <View style={[PreStyles.container, styles.page]}>
      <Title title="为喜欢的设计投票" leftIcon={icon_left_arrow} onLeftClick={back} />
      {productIdCacheArr ? (
        <ScrollView contentContainerStyle={styles.column}>
          {sampleDesigns().map(({ productId, headImgUrl, name, praise }) => {
            // The heart turns only after addLike has resolved, not at the press itself. Pressing a
            // liked design calls addLike again; there is no path here that removes a like.
            const isLiked = productIdCacheArr.includes(productId);
            return (
              <View key={productId}>
                <PreImage uri={headImgUrl} defaultImage={ResImages.default_img} style={styles.picture} />
                <View style={styles.row}>
                  <Text numberOfLines={2} style={styles.name}>
                    {name}
                  </Text>
                  <PreTouchLayout
                    aria-label={isLiked ? '已喜欢' : '喜欢'}
                    underlayColor="transparent"
                    onPress={() => addLike(productId).then(setLikes)}
                    style={styles.like}
                  >
                    <Image
                      source={isLiked ? DecorateImages.icon_like : DecorateImages.icon_unlike}
                      style={styles.heart}
                    />
                  </PreTouchLayout>
                </View>
                <Text style={styles.praise}>{praise}</Text>
              </View>
            );
          })}
        </ScrollView>
      ) : (
        BasePage.renderLoading()
      )}
    </View>
  );
}

/**
 * Takes off the column's padding, p40 on each side. Dividing by 1.44 gives the height: a width of
 * 288 would make 200.
 */
const width = Dimens.fill_width - Dimens.p80;

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.White },
  column: { gap: Dimens.p48, padding: Dimens.p40 },
  picture: { width, height: width / 1.44, borderRadius: Dimens.p16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontSize: Dimens.p32, fontWeight: 'bold', color: Colors.Dark },
  like: { padding: Dimens.p20, paddingRight: 0 },
  heart: { width: Dimens.p44, height: Dimens.p44 },
  praise: { fontSize: Dimens.p26, color: Colors.LightDark },
});

/**
 * The default export is the wrapped page, so importers get the one that carries its tracking name.
 */
export default Page({ name: '设计投票' })(DesignVotePage);
