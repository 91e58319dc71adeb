/*
 * Shows a store's name, photos, address and phone above the list of its design cases. The page
 * loads the store by its id and builds the header from the result, while the list gets the store
 * and tenant ids straight from the page's parameters and so doesn't wait for the store's details.
 * Pressing a photo sets an index, which the picture modal gets together with the same array of
 * addresses.
 */
import { Colors, Dimens } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { PlatformUtils, PreColors, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import type { Id } from '@/services';
import { listOf } from '@/services';
import { PictureModal } from '../../submitDesign/components/PictureModal';
import { DnaCaseLibraryAction } from './DnaCaseLibraryAction';
import { DnaCaseList } from './DnaCaseList';
import { DnaLibraryImages } from './DnaLibraryImages';
import { filterValues } from './filters';

interface Params {
  storeId?: Id;
  tenantId?: Id;
}

/** A store with its own design cases. */
export default function StoreDetailPage(props: ScreenProps<Params>) {
  const { storeId, tenantId } = paramsOf<Params>(props);
  const store = useLoad(() => DnaCaseLibraryAction.getStoreDetail(storeId), [storeId]);
  // Until there is data the empty object stands in, so the fields below are undefined and the
  // header draws without photos or a phone button.
  const { data: storeInfo = {} } = store;
  // Undefined means that no photo is open. The first photo has the index 0, so a check for a falsy
  // value would confuse the two.
  const [imageIndex, setImageIndex] = useState<number>();
  const { storeName, storeAddress, mobile } = storeInfo;
  // The strip and the modal share this array, in the same order; an index taken from one is valid
  // in the other.
  const pictures = listOf(storeInfo.storeImageList).map(({ fileUrl }) => fileUrl);

  const header = (
    <View>
      <Text numberOfLines={3} style={styles.name}>
        {storeName}
      </Text>
      {pictures.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {pictures.map((uri, index) => (
            <Press key={uri} aria-label="门店照片" onPress={() => setImageIndex(index)}>
              <Picture source={{ uri }} style={styles.thumbnail} />
            </Press>
          ))}
        </ScrollView>
      )}
      <View style={[PreStyles.rowCenter, styles.addressRow]}>
        <Text numberOfLines={2} style={styles.address}>
          {storeAddress}
        </Text>
        {mobile ? (
          <Press aria-label="致电门店" hitSlop={12} onPress={() => PlatformUtils.callTel(mobile)}>
            <Image source={DnaLibraryImages.phone} style={styles.phone} />
          </Press>
        ) : null}
      </View>
      <View style={styles.divider} />
      <View style={[PreStyles.rowCenter, styles.section]}>
        <View style={styles.mark} />
        <Text style={PreStyles.tvBlack32Bold}>门店设计案例</Text>
      </View>
    </View>
  );

  // This page offers no filters, so filterValues gets empty objects and returns 0 for room, style
  // and price; only the tenant is added. The list's retry is wired to the store's, as the header
  // depends on that load.
  return (
    <View style={PreStyles.container}>
      <Title title="门店详情" {...props} />
      <DnaCaseList
        query={{ ...filterValues({}, {}), tenantId }}
        storeId={storeId}
        onRetry={store.retry}
        ListHeaderComponent={header}
      />
      <PictureModal
        pictures={pictures}
        index={imageIndex}
        savesOnLongPress
        onClose={() => setImageIndex(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  name: { margin: Dimens.p30, fontSize: Dimens.p40, fontWeight: 'bold', color: Colors.Dark },
  strip: { paddingHorizontal: Dimens.p30, gap: Dimens.p12 },
  thumbnail: { width: Dimens.p220, height: Dimens.p160, borderRadius: Dimens.p8 },
  addressRow: { padding: Dimens.p30, gap: Dimens.p40 },
  address: { flex: 1, fontSize: Dimens.p26, color: Colors.LightDark },
  phone: { width: Dimens.p40, height: Dimens.p40 },
  divider: { height: Dimens.p20, backgroundColor: PreColors.gray_five },
  section: { minHeight: 50, paddingHorizontal: Dimens.p20, gap: Dimens.p14 },
  mark: {
    width: Dimens.p8,
    height: Dimens.p28,
    borderRadius: Dimens.p4,
    backgroundColor: PreColors.Orange.orange_2,
  },
});
