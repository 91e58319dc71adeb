import { Picture, Press } from 'dovra-design/core';
import { PlatformUtils, PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { listOf } from '@/services';
import type { StoreDetail } from '../api/DemandHouse';
import { looks } from '../components/demandLooks';
import { PictureModal } from '../components/PictureModal';
import { SubmitDesignImages } from '../SubmitDesignImages';

export function StoreHeader({
  storeInfo: { storeName, storeAddress, storeImageList, mobile },
}: {
  storeInfo: StoreDetail;
}) {
  const [imageIndex, setImageIndex] = useState<number>();
  const pictures = listOf(storeImageList).map(({ fileUrl }) => fileUrl);
  return (
    <View style={styles.header}>
      <Text numberOfLines={3} style={[looks.heading, styles.name]}>
        {storeName}
      </Text>
      {pictures.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {pictures.map((uri, index) => (
            <Press key={uri} aria-label={`门店图片${index + 1}`} onPress={() => setImageIndex(index)}>
              <Picture source={{ uri }} style={styles.picture} />
            </Press>
          ))}
        </ScrollView>
      )}
      <View style={[looks.row, styles.contact]}>
        <Text numberOfLines={2} style={[looks.note, styles.address]}>
          {storeAddress}
        </Text>
        {mobile ? (
          <DebouncedTouchable
            aria-label="拨打门店电话"
            hitSlop={12}
            onPress={() => PlatformUtils.callTel(mobile)}
          >
            <Image source={SubmitDesignImages.phone} style={styles.phone} />
          </DebouncedTouchable>
        ) : null}
      </View>
      <PictureModal
        savesOnLongPress
        pictures={pictures}
        index={imageIndex}
        onClose={() => setImageIndex(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: PreDimens.p24, paddingVertical: PreDimens.p32, backgroundColor: PreColors.white },
  name: { marginHorizontal: PreDimens.p40, fontSize: PreDimens.p44 },
  strip: { gap: PreDimens.p20, paddingHorizontal: PreDimens.p40 },
  picture: { width: PreDimens.p160, height: PreDimens.p160, borderRadius: PreDimens.p12 },
  contact: { justifyContent: 'space-between', gap: PreDimens.p24, marginHorizontal: PreDimens.p40 },
  address: { flexShrink: 1, maxWidth: 320 },
  phone: { width: PreDimens.p40, height: PreDimens.p40 },
});
