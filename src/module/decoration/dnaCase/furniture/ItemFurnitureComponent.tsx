import { DNACaseAction } from '../actions/DNACaseAction';
import { Highlight } from '../components/BottomBar';
import { furnitureBadge, OptionCount, SchemeGoodsRow } from '../components/SchemeGoodsRow';
import { specText } from '../components/texts';
import * as DnaModuleImages from '../DnaModuleImages';
import { ActionLogic } from '../steps/ActionLogic';
import type { FurnitureGroup, FurnitureOption } from '../types';
import { isDefaultPiece, optionsOf, shownOption } from './softGroups';

/** The name of an option, with what it adds to the price. */
const OptionName = ({ option }: { option: FurnitureOption }) => (
  <>
    {option.furnitureName}{' '}
    {option.price_diff ? <Highlight>{ActionLogic.showPrice(option.price_diff)}</Highlight> : null}
  </>
);

export function ItemFurnitureComponent({ group, onPress }: { group: FurnitureGroup; onPress(): void }) {
  const options = optionsOf(group);
  const option = shownOption(group);
  if (!option) return null;
  return (
    <SchemeGoodsRow
      picture={option.imgUrl}
      title={group.spaceUseName}
      mark={!isDefaultPiece(option) && DnaModuleImages.selected_icon}
      lines={[<OptionName key="name" option={option} />, specText(option)]}
      right={<OptionCount count={options.length} />}
      badge={furnitureBadge(option.furnitureType)}
      onPress={onPress}
      onPicture={() => DNACaseAction.browseSoftFurniturePicture(options.indexOf(option), options)}
    />
  );
}
