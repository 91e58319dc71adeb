import { ImageBackground, PreColors, PreDimens, PreImage, PreStyles, PreTouchLayout } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { withKeys } from '@/component/list/withKeys';
import { Highlight } from '../components/BottomBar';
import { cutText, hasDiscount } from '../components/texts';
import * as DnaCaseImages from '../DnaCaseImages';
import type { CaseEntry } from '../types';

export function CaseRow({ entry, onPress }: { entry: CaseEntry; onPress(): void }) {
  const scheme = entry.programListModel;
  if (!scheme) return null;
  return (
    <PreTouchLayout onPress={onPress} style={styles.row}>
      <PreImage uri={scheme.allImages?.[0]} defaultImage={DnaCaseImages.default_img} style={styles.picture} />
      <View style={styles.tags}>
        {withKeys(scheme.tagList).map(({ item, key }) => (
          <ImageBackground key={key} source={DnaCaseImages.tag_head}>
            <Text style={styles.tag}>{item}</Text>
          </ImageBackground>
        ))}
      </View>
      <View style={styles.heading}>
        <Text style={styles.name}>{cutText(scheme.name, 10)}</Text>
        <Text style={styles.price}>{amount(scheme.price, { unit: '元' })}</Text>
      </View>
      <Text style={PreStyles.tvSmallGrayLight}>
        {scheme.style} · {entry.seriesName}
        {hasDiscount(scheme.discount) ? (
          <>
            ，整套选择再优惠<Highlight>{scheme.discount}</Highlight>
          </>
        ) : null}
      </Text>
    </PreTouchLayout>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: PreDimens.p30, paddingVertical: PreDimens.p24 },
  picture: { width: PreDimens.p690, height: (PreDimens.p690 * 9) / 16, borderRadius: PreDimens.p8 },
  tags: {
    position: 'absolute',
    top: PreDimens.p20,
    left: PreDimens.p20,
    right: PreDimens.p20,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: PreDimens.p12,
  },
  tag: {
    paddingHorizontal: PreDimens.p14,
    lineHeight: PreDimens.p40,
    fontSize: PreDimens.p22,
    color: PreColors.white,
  },
  heading: {
    ...PreStyles.space_between,
    alignItems: 'center',
    marginTop: PreDimens.p20,
    marginBottom: PreDimens.p8,
  },
  name: { fontSize: PreDimens.p36, fontWeight: 'bold', color: PreColors.tvBlack },
  price: { fontSize: PreDimens.p32, fontWeight: 'bold', color: PreColors.tvOrange3 },
});
