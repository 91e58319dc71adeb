/*
 * Lets the user pick one upgrade item of a package and then one of its SKUs, and hands the result
 * to the parent on confirmation. The pending choice is local state, seeded from the package's
 * stored one, so browsing changes nothing outside. Confirming goes through onUpdateCallBack;
 * leaving goes through onCloseClick, together with whether 重置 was pressed. The dialog doesn't
 * close itself: the parent has to unmount it in both callbacks.
 */
import { DialogWindow } from 'dovra-design/core';
import { PreColors, PreDimens, PreImage, PreStyles, PreTouchLayout } from 'pre_box';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { type Id, sameId } from '@/services';
import { Highlight } from '../components/BottomBar';
import { CloseMark } from '../components/CardWindow';
import * as DnaModuleImages from '../DnaModuleImages';
import type { UpgradeChoice, UpgradeItem, UpgradePackage, UpgradeSku } from '../types';

interface UpgradeModalProps {
  rowData: UpgradePackage;
  /**
   * Gets the pending choice plus the package's type, by which the parent finds the package to
   * change.
   */
  onUpdateCallBack(choice: UpgradeChoice & { type?: number }): void;
  /** A reset takes effect only now. */
  onCloseClick(kind: { type?: number }, reset: boolean): void;
}

/**
 * Builds a complete choice, so nothing of an earlier item lingers. Without a SKU the skuId is
 * undefined and the fee 0, which hides the fee and keeps 升级 inactive. Picking a SKU with a
 * discountUpgradeFee of 500 then replaces the whole choice with one that carries that skuId and
 * 500.
 */
const choiceOf = ({ name, spuId, roomDesc }: UpgradeItem, sku?: UpgradeSku): UpgradeChoice => ({
  selectSpuName: name,
  spuId,
  roomDesc,
  skuId: sku?.skuId,
  upgradeFee: sku?.discountUpgradeFee ?? 0,
});

/**
 * Shows the SKUs below the selected item and marks the one that matches skuId. It holds no
 * selection itself but reports a tap through onPick.
 */
const SkuStrip = ({
  skus,
  skuId,
  onPick,
}: {
  skus?: UpgradeSku[];
  skuId?: Id;
  onPick(sku: UpgradeSku): void;
}) => (
  <>
    <View style={styles.stem} />
    <ScrollView horizontal contentContainerStyle={styles.strip}>
      {withKeys(skus).map(({ item: sku, key }) => (
        <PreTouchLayout
          key={key}
          aria-pressed={sameId(sku.skuId, skuId)}
          onPress={() => onPick(sku)}
          underlayColor={PreColors.transparent}
        >
          <PreImage uri={sku.pvsValue} style={styles.sku} />
          <Text style={styles.skuName}>{sku.pvsName}</Text>
          {sameId(sku.skuId, skuId) ? (
            <Image source={DnaModuleImages.update_selected_small} style={styles.tick} />
          ) : null}
        </PreTouchLayout>
      ))}
    </ScrollView>
  </>
);

/** Mounted anew for each opening, so a selection that was not confirmed is forgotten. */
export function ModalUpdatePatchComponent({ rowData, onUpdateCallBack, onCloseClick }: UpgradeModalProps) {
  const { type, upgradeTitle, upgradeItems, selectedUpgradeItems } = rowData;
  // A stored choice is taken over if its fee is set and not 0; otherwise the dialog starts from an
  // empty choice.
  const [choice, setChoice] = useState<UpgradeChoice>(
    selectedUpgradeItems?.upgradeFee ? selectedUpgradeItems : {},
  );
  // Stays true once 重置 was pressed, even if another item is picked afterwards. Reset, pick and
  // then close therefore still reports a reset, and the unconfirmed pick is lost. Reset, pick and
  // confirm stores the new choice instead.
  const [wasReset, setWasReset] = useState(false);
  // The loose comparison covers both null and undefined, yet accepts an id of 0.
  const hasSku = choice.skuId != null;
  // The back key and the close mark share this, so a pending reset is reported whichever way the
  // user leaves.
  const close = () => onCloseClick({ type }, wasReset);
  const reset = () => {
    setChoice({});
    setWasReset(true);
  };

  // Tapping the selected item again does nothing, which preserves the SKU already picked for it.
  // An item with exactly one SKU gets it at once and can be confirmed directly; with none or
  // several, skuId stays undefined until one is picked in the strip.
  const renderItem = (item: UpgradeItem, isSelected: boolean) => (
    <>
      <PreTouchLayout
        aria-pressed={isSelected}
        onPress={() =>
          isSelected || setChoice(choiceOf(item, item.skuInfos?.length === 1 ? item.skuInfos[0] : undefined))
        }
      >
        <View style={[styles.item, isSelected && styles.selectedItem]}>
          <Text style={PreStyles.tvBlack28}>{item.name}</Text>
          {isSelected ? <Image source={DnaModuleImages.update_selected_large} style={styles.tick} /> : null}
        </View>
      </PreTouchLayout>
      {isSelected ? (
        <SkuStrip
          skus={item.skuInfos}
          skuId={choice.skuId}
          onPick={(sku) => setChoice(choiceOf(item, sku))}
        />
      ) : null}
    </>
  );

  // 升级 stays visible without a SKU, but is grey and its handler does nothing, so an incomplete
  // choice can't reach the parent.
  return (
    <DialogWindow visible label={upgradeTitle} shade={PreColors.modal_transparent} onBack={close}>
      <View style={styles.box}>
        <Text style={styles.title}>{upgradeTitle}</Text>
        <Text style={styles.hint}>原方案中该项目,可整体升级到</Text>
        <ScrollView contentContainerStyle={styles.items}>
          {withKeys(upgradeItems).map(({ item, key }) => (
            <View key={key} style={styles.entry}>
              {renderItem(item, sameId(item.spuId, choice.spuId))}
            </View>
          ))}
        </ScrollView>
        {choice.upgradeFee ? (
          <View style={styles.fee}>
            <Text style={PreStyles.tvBlack32}>
              升级费用<Highlight>￥{choice.upgradeFee}元</Highlight>
            </Text>
            <Text style={PreStyles.tvGray28}>{choice.roomDesc}</Text>
          </View>
        ) : null}
        <View style={styles.buttons}>
          <PreTouchLayout onPress={reset} style={styles.button}>
            <Text style={PreStyles.tvGray36}>重置</Text>
          </PreTouchLayout>
          <View style={styles.divider} />
          <PreTouchLayout
            delay={hasSku ? undefined : 0}
            onPress={() => hasSku && onUpdateCallBack({ ...choice, type })}
            style={styles.button}
          >
            <Text style={hasSku ? PreStyles.tvOrange36 : PreStyles.tvGray36}>升级</Text>
          </PreTouchLayout>
        </View>
        <CloseMark onPress={close} />
      </View>
    </DialogWindow>
  );
}

/**
 * The tick is positioned absolutely, so it overlays the top right corner of an item or a SKU
 * without shifting the layout when the selection moves.
 */
const styles = StyleSheet.create({
  box: {
    width: PreDimens.fill_width - PreDimens.p44,
    maxHeight: PreDimens.fill_height - PreDimens.p400,
    borderRadius: PreDimens.p8,
    backgroundColor: PreColors.white,
  },
  title: {
    marginTop: PreDimens.p40,
    textAlign: 'center',
    fontSize: PreDimens.p36,
    fontWeight: 'bold',
    color: PreColors.tvBlack,
  },
  hint: { ...PreStyles.tvGray28, marginTop: PreDimens.p16, textAlign: 'center' },
  items: { paddingHorizontal: PreDimens.p60, paddingBottom: PreDimens.p40 },
  entry: { marginTop: PreDimens.p40 },
  item: {
    ...PreStyles.center,
    height: PreDimens.p98,
    borderWidth: 1,
    borderColor: PreColors.line,
    borderRadius: PreDimens.p4,
  },
  selectedItem: { borderColor: PreColors.light_orange },
  tick: { position: 'absolute', top: 0, right: 0, width: PreDimens.p40, height: PreDimens.p40 },
  stem: {
    alignSelf: 'center',
    width: 1,
    height: PreDimens.p24,
    marginBottom: PreDimens.p8,
    backgroundColor: PreColors.light_orange,
  },
  strip: { flexGrow: 1, justifyContent: 'center', gap: PreDimens.p36 },
  sku: { width: PreDimens.p100, height: PreDimens.p100, backgroundColor: PreColors.gray_five },
  skuName: { ...PreStyles.tvGray24, marginTop: PreDimens.p6, textAlign: 'center' },
  fee: {
    alignItems: 'center',
    gap: PreDimens.p8,
    paddingHorizontal: PreDimens.p40,
    paddingVertical: PreDimens.p20,
  },
  buttons: { ...PreStyles.rowCenter, borderTopWidth: PreDimens.PIXEL, borderTopColor: PreColors.line },
  button: { ...PreStyles.center, flex: 1, height: PreDimens.p106 },
  divider: { ...PreStyles.lineVertical, height: PreDimens.p40 },
});
