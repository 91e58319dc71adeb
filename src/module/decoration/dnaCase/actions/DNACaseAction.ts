import type { Navigation } from 'pre_box';
import type { Id } from '@/services';
import { CaseFurnitureActionService } from './CaseFurnitureActionService';
import { getSpaceDetailById } from './schemeLoads';

export class DNACaseAction {
  static browseSoftFurniturePicture = CaseFurnitureActionService.browseSoftFurniturePicture;
  /** A design's id is unique over all schemes, so it is all that the request needs. */
  static fetchSpaceModel = getSpaceDetailById;

  static redirectCaseDetailPage(
    page: { props: { navigation: Pick<Navigation, 'navigate'> } },
    programId?: Id,
  ) {
    page.props.navigation.navigate('OptDNACaseDetailPage', { programId });
  }
}
