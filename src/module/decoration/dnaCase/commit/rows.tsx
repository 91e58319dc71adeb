import { furnitureBadge, SchemeGoodsRow } from '../components/SchemeGoodsRow';
import { specText } from '../components/texts';
import type { FurnitureChoice } from '../furniture/softGroups';
import { addBagRow } from '../hard/rows';
import { ActionLogic } from '../steps/ActionLogic';
import type { AddBag, UpgradePackage } from '../types';

export const ItemCommitFurnitureComponent = ({ group, option }: FurnitureChoice) => (
  <SchemeGoodsRow
    picture={option.imgUrl}
    title={`${group.spaceName ?? ''}-${group.category ?? ''}`}
    titleRight={ActionLogic.showPrice(option.price_diff)}
    lines={[option.furnitureName, specText(option)]}
    badge={furnitureBadge(option.furnitureType)}
  />
);

export const ItemCommitUpgradeComponent = ({
  rowData: { upgradeTitle, selectedUpgradeItems },
}: {
  rowData: UpgradePackage;
}) => (
  <SchemeGoodsRow
    title={upgradeTitle}
    titleRight={`+${selectedUpgradeItems?.upgradeFee ?? 0}元`}
    lines={[selectedUpgradeItems?.selectSpuName]}
  />
);

export const ItemCommitAddBagComponent = ({ rowData }: { rowData: AddBag }) => (
  <SchemeGoodsRow {...addBagRow(rowData)} isTitleBold titleRight={`+${rowData.skuTotalPrice ?? 0}元`} />
);
