import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { Stars } from '@/component/rating/Stars';
import { ResImages } from '@/component/res';
import { Title } from '@/component/title/Title';
import { FunNativeUtils, listOf } from '@/services';
import { Page } from '@/services/tracking';
import { looks } from '@/shared/goodsOrder/looks';
import { findReview, type Review, type ReviewParams } from './ReviewService';

function MyEvaluation({ navigation }: ScreenProps<ReviewParams>) {
  const { orderId, data } = navigation.state.params ?? {};
  const productId = listOf(data)[0]?.fidProduct;
  const review = useLoad(() => findReview({ orderId, productId }), [orderId, productId]);
  return (
    <View style={looks.page}>
      <Title title="我的评价" navigation={navigation} />
      <LoadView {...review}>
        {(own) => (
          <ScrollView>
            <ReviewCard {...own} />
          </ScrollView>
        )}
      </LoadView>
    </View>
  );
}

function ReviewCard({ nickImg, nickName, userStar, userComment, images, createTimeStr }: Review) {
  const pictures = listOf(images);
  const addresses = pictures.map(({ bigImage }) => bigImage);
  const gotoImageBrowser = (address?: string) =>
    FunNativeUtils.redirectLookBigImg(
      JSON.stringify({
        index: addresses.indexOf(address),
        imgListBeen: addresses.map((imgUrl) => ({ imgUrl })),
      }),
    );
  const cell = ({ smallImage, bigImage }: (typeof pictures)[number], index: number) => (
    <Picture
      key={index}
      aria-label={`图片${index + 1}`}
      source={smallImage ? { uri: smallImage } : ResImages.default_head}
      resizeMode="cover"
      onPress={() => gotoImageBrowser(bigImage)}
      style={styles.cell}
    />
  );
  return (
    <View style={styles.card}>
      <View style={looks.spread}>
        <Picture source={nickImg ? { uri: nickImg } : ResImages.icon_avatar} style={styles.avatar} />
        <Text style={[looks.title, looks.fill]}>{nickName}</Text>
        <Stars
          value={userStar ?? 0}
          size={PreDimens.p28}
          lit={ResImages.icon_star_little}
          unlit={ResImages.icon_star_little_outline}
        />
      </View>
      <Text style={looks.text}>{userComment}</Text>
      <View style={styles.grid}>{pictures.map(cell)}</View>
      <Text style={looks.note}>{createTimeStr}</Text>
    </View>
  );
}

// Rounded down, or the third cell wraps.
const side = Math.floor((PreDimens.fill_width - 30) / 3);

const styles = StyleSheet.create({
  card: { gap: PreDimens.p20, padding: 12, backgroundColor: PreColors.white },
  avatar: { width: PreDimens.p72, height: PreDimens.p72, borderRadius: PreDimens.p36, overflow: 'hidden' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 3 },
  cell: { width: side, height: side },
});

export default Page({ name: '我的评价' })(MyEvaluation);
