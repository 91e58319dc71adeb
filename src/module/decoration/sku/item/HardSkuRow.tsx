import { Press } from 'dovra-design/core';
import { Image } from 'react-native';
import { chosenCraft } from '../../decorate/kinds/crafts';
import type { HardSku } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { ChoiceRow, DefaultBadge, PriceLine } from '../components/ChoiceRow';
import { skuStyles } from '../components/skuStyles';
import {
  childPrice,
  childrenOf,
  chosenChild,
  getPriceChange,
  getShowMoreChildProcess,
  type HardSelectionItemParams,
  hasCraftChoice,
  isAsDesigned,
  isSameSku,
} from './hardChoice';

interface HardSkuRowProps {
  sku: HardSku;
  isChosen: boolean;
  mode: HardSelectionItemParams;
  onPick(sku: HardSku): void;
  onPickChild(child: HardSku): void;
  onOpen(sku: HardSku): void;
}

/** The name above opens the product instead. */
const belowName = { bottom: 10 };

const nameOf = (sku: HardSku) => `${sku.hardSelectionName ?? ''} ${chosenCraft(sku)?.processName ?? ''}`;
const arrow = (
  <Image source={DecorateImages.ic_arrow_small_down} resizeMode="contain" style={skuStyles.arrow} />
);

export const HardSkuRow = ({ sku, isChosen, mode, onPick, onPickChild, onOpen }: HardSkuRowProps) => (
  <>
    <ChoiceRow
      name={nameOf(sku)}
      picture={sku.smallImage}
      isChosen={isChosen}
      onPick={() => onPick(sku)}
      onOpen={() => onOpen(sku)}
      footer={
        <Press hitSlop={belowName} onPress={() => onPick(sku)}>
          <PriceLine isDefault={isAsDesigned(sku)} price={getPriceChange(sku, mode)}>
            {hasCraftChoice(sku) ? arrow : null}
          </PriceLine>
        </Press>
      }
    />
    {(isChosen ? childrenOf(sku) : []).map((child) => (
      <ChoiceRow
        key={String(child.hardSelectionId)}
        isChild
        name={child.delChildren ? child.hardSelectionDesc : nameOf(child)}
        picture={child.smallImage}
        placeholder={child.delChildren ? DecorateImages.icon_null : undefined}
        isChosen={isSameSku(child, chosenChild(sku))}
        onPick={() => onPickChild(child)}
        onOpen={child.delChildren ? undefined : () => onOpen(child)}
        footer={
          <Press hitSlop={belowName} onPress={() => onPickChild(child)}>
            <PriceLine price={childPrice(child, sku, mode)}>
              {isAsDesigned(child) ? <DefaultBadge /> : null}
              {getShowMoreChildProcess(child) ? arrow : null}
            </PriceLine>
          </Press>
        }
      />
    ))}
  </>
);
