import { DNACaseAction } from '../actions/DNACaseAction';
import { furnitureBadge, OptionCount, SchemeGoodsRow } from '../components/SchemeGoodsRow';
import { specText } from '../components/texts';
import * as DnaModuleImages from '../DnaModuleImages';
import { ActionLogic } from '../steps/ActionLogic';
import type { FurnitureGroup } from '../types';
import { isDefaultPiece, optionsOf, shownOption } from './softGroups';

export function ItemFurnitureComponent({ group, onPress }: { group: FurnitureGroup; onPress(): void }) {
  const options = optionsOf(group);
  const option = shownOption(group);
  if (!option) return null;
  return (
    <SchemeGoodsRow
      picture={option.imgUrl}
      title={group.spaceUseName}
      mark={!isDefaultPiece(option) && DnaModuleImages.selected_icon}
      lines={[option.furnitureName, specText(option)]}
      amount={option.price_diff ? ActionLogic.showPrice(option.price_diff) : undefined}
      right={<OptionCount count={options.length} />}
      badge={furnitureBadge(option.furnitureType)}
      onPress={onPress}
      onPicture={() => DNACaseAction.browseSoftFurniturePicture(options.indexOf(option), options)}
    />
  );
}
