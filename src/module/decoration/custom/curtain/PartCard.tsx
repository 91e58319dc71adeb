import { Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { PriceLine, SkuPicture } from '../../sku/components/ChoiceRow';
import { skuStyles } from '../../sku/components/skuStyles';
import { cardStyles, EnterLabel } from '../partCards';
import { priceText } from '../priceText';
import type { CurtainComponent } from '../types';
import { isChanged, isRail, shownFlag, shownMaterial } from './curtainParts';

interface PartCardProps {
  part: CurtainComponent;
  /** Leaving a part out may change the price of the rails. */
  hasCancelItem: boolean;
  onOpen(): void;
  onReplace(): void;
}

function statusOf(part: CurtainComponent): string {
  if (!isChanged(part)) return '';
  if (!shownMaterial(part)?.brandId) return '已去除';
  return shownFlag(part) === 2 ? '已选赠品' : '';
}

export const PartCard = ({ part, hasCancelItem, onOpen, onReplace }: PartCardProps) => (
  <View style={cardStyles.card}>
    <DebouncedTouchable aria-label="商品图片" onPress={onOpen}>
      <SkuPicture
        uri={shownMaterial(part)?.materialImageList?.[0]?.smallImage}
        showFreeFlag={shownFlag(part)}
        style={cardStyles.picture}
      />
    </DebouncedTouchable>
    <DebouncedTouchable
      aria-label={`替换${part.componentCategoryName}`}
      disabled={!part.replaceMaterialFlag}
      onPress={onReplace}
    >
      <EnterLabel
        text={part.componentCategoryName}
        suffix={isRail(part) ? ` *${part.componentNum ?? ''}` : ''}
      />
      {part.replaceMaterialFlag ? (
        <PriceLine
          isDefault={!isChanged(part) && !(isRail(part) && hasCancelItem)}
          price={priceText(part.priceDifferences, '')}
        />
      ) : (
        <Text style={skuStyles.note}>不支持选配</Text>
      )}
      <Text style={skuStyles.note}>{statusOf(part)}</Text>
    </DebouncedTouchable>
  </View>
);
