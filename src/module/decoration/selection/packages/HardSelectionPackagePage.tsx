/*
 * Lets one of a hard item's packages be chosen and handed back to the caller. The choice stays in
 * local state until 保存, which passes it to the callback and goes back; the title's back button
 * leaves without reporting it. Pressing a row's body opens the dialog with the package's contents,
 * while only its radio button selects. Prices are shown as differences from the default package.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { sum } from '@/component/common/money/sum';
import { callParam } from '@/component/common/utils/callParam';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { FunNativeUtils, listOf, sameId } from '@/services';
import { Page } from '@/services/tracking';
import type { HardPackage } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';
import { roundedPrice } from '../rows/RowModel';
import { HardSelectionPackageModel } from './HardSelectionPackageModel';

interface HardSelectionPackageParams {
  hardItemName?: string;
  hardPackageList?: HardPackage[];
  /**
   * Where the choice starts. Rows are matched to it by id, so it needn't be the same object as the
   * list's entry.
   */
  hardPackageSelected: HardPackage;
  hardPackageDefault: HardPackage;
  /**
   * Called on saving only, also when the choice is still the one the page opened with.
   */
  hardPackageChangeCallBack?(chosen: HardPackage): void;
}

interface PackageRowProps {
  pack: HardPackage;
  /**
   * Without it no row gets the default label, and the full price is shown because 0 is subtracted.
   */
  byDefault?: HardPackage;
  isSelected: boolean;
  onSelect(): void;
  onOpen(): void;
}

function PackageRow({ pack, byDefault, isSelected, onSelect, onOpen }: PackageRowProps) {
  // Judged by the first SKU of the default package, not of `pack`, so all rows share one unit.
  // With 个 in its `unitStr`, three items read '共 3 件'; otherwise no unit follows the number.
  const unit = byDefault?.roomHardSkuList?.[0]?.unitStr?.includes('个') ? '件' : '';
  const radio = isSelected
    ? DecorateImages.ic_decorate_selection_detail_item_selected
    : DecorateImages.ic_decorate_selection_detail_item_unselected;
  // The default package carries a label instead of a price. For the others the default's total is
  // subtracted: 5200 against 5000 passes 200 to `roundedPrice`, and 4700 passes -300.
  return (
    <View style={styles.row}>
      <Press
        role="radio"
        aria-label={pack.packageName}
        aria-checked={isSelected}
        onPress={onSelect}
        style={styles.radio}
      >
        <Image source={radio} style={styles.radioIcon} />
      </Press>
      <Press onPress={onOpen} style={styles.content}>
        <ImageView uri={pack.packageUrl} defaultImage={DecorateImages.ic_sku_def} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={Texts.txtColorBlack1Size16Bold}>{pack.packageName}</Text>
          <View style={styles.count}>
            <Text style={Texts.txtColorGray1Size12}>{`共 ${pack.quantities ?? ''} ${unit}`}</Text>
            <Image source={DecorateImages.ic_decorate_hard_package_arrow_right} style={styles.arrow} />
          </View>
          {sameId(pack.id, byDefault?.id) ? (
            <Image aria-label="默认" source={DecorateImages.ic_hard_selection_default} style={styles.label} />
          ) : (
            <Text style={Texts.txtColorOrange1Size14Bold}>
              {roundedPrice(sum([pack.totalPrice, -(byDefault?.totalPrice ?? 0)]))}
            </Text>
          )}
        </View>
      </Press>
    </View>
  );
}

/** The packages of one hard item, each compared with the default. */
function HardSelectionPackagePage(props: ScreenProps<HardSelectionPackageParams>) {
  const { navigation } = props;
  // Read once, so the list, the default and the callback stay the same until the page is left.
  const [params] = useState(() => paramsOf(props));
  // Keeps the whole package and not just its id, since the callback is given the object.
  const [selected, setSelected] = useState(params.hardPackageSelected);
  const modal = useRef<HardSelectionPackageModel>(null);
  const scope = usePageScope();
  // `||` and not `??`, so an empty name falls back to 选配包 too. The title also forms the tracked
  // path.
  const title = params.hardItemName || '选配包';
  useEffect(() => FunNativeUtils.sendTracker(`/${title}`), [title]);

  const back = useBack({ navigation });
  // The callback comes before `back`, so the caller has the new package by the time this page
  // starts to close.
  const save = () =>
    scope.leave(() => {
      callParam(params.hardPackageChangeCallBack, selected);
      back();
    });

  // `pack.id` is both the key and the mark of selection, so it has to be unique within the list:
  // two packages sharing an id would both appear checked.
  return (
    <View style={styles.page}>
      <Title
        title={title}
        onLeftClick={back}
        isRightShow
        rightShowType="text"
        rightText="保存"
        onRightClick={save}
      />
      <ScrollView>
        {listOf(params.hardPackageList).map((pack) => (
          <PackageRow
            key={pack.id}
            pack={pack}
            byDefault={params.hardPackageDefault}
            isSelected={sameId(pack.id, selected?.id)}
            onSelect={() => setSelected(pack)}
            onOpen={() => modal.current?.show(pack.packageName, pack.roomHardSkuList)}
          />
        ))}
      </ScrollView>
      <HardSelectionPackageModel ref={modal} />
    </View>
  );
}

/**
 * These constants and `styles` stand below the components that use them. That works because they
 * are read during rendering, after the module has been evaluated; reading them at the top level
 * further up would throw.
 */
const { p16, p24, p30, p32, p40, p60, p200 } = PreDimens;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  row: {
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: PreColors.line,
  },
  radio: { justifyContent: 'center', paddingHorizontal: p30 },
  radioIcon: { width: p40, height: p40 },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: p30,
    paddingVertical: p30,
    paddingRight: p30,
  },
  picture: {
    width: p200,
    height: p200,
    borderWidth: 1,
    borderColor: PreColors.Grey.grey_14,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: p16 },
  count: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: p24, height: p24 },
  label: { width: p60, height: p32 },
});

export default Page({ name: '硬装选配包' })(HardSelectionPackagePage);
