import { PersistentUtils } from 'pre_box';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { MathUtils } from '@/component/common/money/MathUtils';
import { payloadOf } from '@/services';
import type { CachedChoices } from '../actions/cachedChoices';
import { VisualFurnitureMatchingService } from '../api/VisualFurnitureMatchingService';
import { PRICE_KEY, WizardCacheUtil } from '../CaseWizardCache';
import type { WizardPage } from '../steps/WizardPage';
import type { FurnitureGroup } from '../types';
import { calPriceDiff, furnitureAmount, toVisualSpaces } from './softGroups';

export interface FurnitureState extends Pick<CachedChoices, 'selectedCaseDataSource'> {
  /** The group whose replacement modal is open. */
  originData?: FurnitureGroup;
  showSelectFurniView?: boolean;
  showWindow?: boolean;
}

type FurniturePage = WizardPage<FurnitureState>;

export class SelectFurniAction {
  /** Keeps the price at which the step was entered. */
  static keepBasePrice({ run }: FurniturePage): void {
    const price = WizardCacheUtil.read<number>(run, PRICE_KEY) ?? run.state.price_discount_case;
    WizardCacheUtil.save(run, PRICE_KEY, price);
    run.update({ bak_price_discount_case: price });
  }

  /** Recomputes the price from the choices, closes the modal and renders the page. */
  static calPrice(page: FurniturePage): void {
    const { state, update } = page.run;
    update({
      price_discount_case: MathUtils.add(
        state.bak_price_discount_case,
        furnitureAmount(state.optionalSoftSpaceList),
      ),
    });
    page.setState({ originData: undefined });
  }

  static onFuniItemSelect(page: FurniturePage, originData: FurnitureGroup): void {
    calPriceDiff([originData]);
    page.setState({ originData });
  }

  /** Resolves with false when it isn't known. */
  static async isSupportSKU(page: FurniturePage): Promise<boolean> {
    const { suitId: programId } = page.run.state;
    const answer = await VisualFurnitureMatchingService.isSupportSKU.send({ programId });
    page.setState({ showSelectFurniView: Boolean(payloadOf(answer)?.supportSKU) });
    return answer.code === 1;
  }

  static redirectVisualSelectCasePage(page: FurniturePage): void {
    // The selection editor stores its own solution under the same key.
    PersistentUtils.saveCache(TypeCode.CACHE_VISUAL_DATA, {
      arr: toVisualSpaces(page.run.state.optionalSoftSpaceList),
      programId: page.run.state.suitId,
    });
    page.props.navigation.navigate('VisualSelectCasePage', {
      onItemSelect: () => SelectFurniAction.calPrice(page),
    });
  }
}
