import { ViewPager } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FunNativeUtils } from '@/services';
import { TURN_TIME } from '@/shared/mall/carousels';
import { colors, looks } from '@/shared/mall/looks';

export function DetailImagePager({ imgList }: { imgList: string[] }) {
  const [index, setIndex] = useState(0);
  function openViewer() {
    const imgListBeen = imgList.map((imgUrl) => ({
      imgUrl,
      roomName: '',
      roomPraise: '',
      brandPraise: '',
      onlyTitle: true,
    }));
    FunNativeUtils.redirectLookBigImg(JSON.stringify({ index: 0, imgListBeen }));
  }
  const picture = (uri: string, onPress?: () => void) => (
    <Picture
      aria-label="商品图片"
      source={{ uri }}
      resizeMode="contain"
      onPress={onPress}
      style={styles.square}
    />
  );
  if (!imgList.length) return <View style={styles.square} />;
  return (
    <View>
      {imgList.length === 1 ? (
        picture(imgList[0], openViewer)
      ) : (
        <ViewPager
          dataSource={imgList}
          loop
          autoScroll={TURN_TIME}
          renderItem={({ item }) => picture(item)}
          onPageSelected={setIndex}
          onPageClick={openViewer}
          style={styles.square}
        />
      )}
      <View style={styles.badge}>
        <Text style={[looks.note, { color: PreColors.white }]}>{`${index + 1}/${imgList.length}`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  square: { width: PreDimens.p750, height: PreDimens.p750, backgroundColor: colors.ground },
  badge: {
    position: 'absolute',
    right: PreDimens.p30,
    bottom: PreDimens.p30,
    paddingHorizontal: PreDimens.p18,
    paddingVertical: PreDimens.p4,
    borderRadius: PreDimens.p24,
    backgroundColor: PreColors.modal_transparent_3,
  },
});
