import { amount } from '@/component/common/money/amount';
import { chosenAddBags, chosenUpgrades } from '../actions/cachedChoices';
import type { WizardValues } from '../CaseWizardState';
import { pricedChoices } from '../furniture/softGroups';
import { swappedRooms } from '../rooms/roomChoices';

export interface PriceLine {
  label?: string;
  text: string;
}

const line = (
  label: string | undefined,
  value: number | null | undefined,
  sign: 'nonZero' | undefined = 'nonZero',
): PriceLine => ({
  label,
  text: amount(value, { decimals: 2, padsWhole: true, sign, zero: '' }),
});

/** The build-up of the price, in the sections that the sheet divides with dashed lines. */
export function priceLines(values: WizardValues) {
  const rooms = values.originReplaceRoomList ? values.optionalReplaceRoomList : null;
  return {
    base: [
      {
        label: '基础方案价格',
        text: amount(values.baseCasePrice, { decimals: 2, padsWhole: true, zero: '' }),
      },
    ],
    rooms: swappedRooms(rooms).map(({ design, difference }) =>
      line(`更换${design.spaceName}-${design.spaceUseName}`, difference),
    ),
    furniture: pricedChoices(values.optionalSoftSpaceList).map(({ group, option }) =>
      line(`更换${group.spaceName}-${group.category}`, option.price_diff),
    ),
    extras: [
      ...chosenUpgrades(values.selectUpgradesList).map((kind) =>
        line(kind.upgradeTitle, kind.selectedUpgradeItems?.upgradeFee),
      ),
      ...(chosenAddBags(values.selectAddBag) ?? []).map((bag) => line(bag.categoryName, bag.skuTotalPrice)),
    ],
  };
}
