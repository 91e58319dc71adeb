import { AppUtils } from '@/component/common/utils/AppUtils';
import { Page } from '@/services/tracking';
import type { Id } from '../HouseInfo';
import { ApartmentFormBase } from './ApartmentFormBase';
import { submissionBody } from './apartmentForm';
import { SubmitApartmentActionService, type SubmitFormPage } from './SubmitApartmentActionService';

export interface SubmitApartmentParams {
  localFrom?: string;
}

/** Registers a house by its house type. */
class SubmitApartmentPage extends ApartmentFormBase<SubmitApartmentParams> implements SubmitFormPage {
  title = '提交户型';

  save(): void {
    SubmitApartmentActionService.addOrUpdateHouseInfo(this, submissionBody(this.state));
  }

  submitSuccess(orderId: Id, orderStatus: number): void {
    this.change({ isSubmit: true });
    this.scope.leave(() =>
      AppUtils.replacePage(this.props.navigation, 'SubmitApartmentSuccessPage', { orderId, orderStatus }),
    );
  }
}

export default Page({ name: '提交户型' })(SubmitApartmentPage);
