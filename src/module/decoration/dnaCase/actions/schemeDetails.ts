/*
 * Puts a loaded scheme or designer into page state in the form the screens show. caseDetailData
 * takes a detail that is already loaded, reshapes it in place and shares the same object between
 * the wizard run and the page. getDesignerDetailById makes its own request and fills either the
 * designer's page or the card on another screen. The state interfaces describe what these
 * functions and the loaders built on them write.
 */
import { Alert } from 'react-native';
import type { ChangingPage } from '@/component/page';
import { type Id, payloadOf } from '@/services';
import { DesignerCardService } from '../api/DesignerCardService';
import type { Designer, DesignerDetail, HardStandardSpace, SchemeDetail } from '../types';
import type { RunPage } from './LoadingPage';

/**
 * A scheme of this category has no hard furnishing part to show, so it sets isHideHard.
 */
export const SOFT_ONLY = '纯软装';

export const alertNoDetail = () => Alert.alert('暂无方案详情');

export interface DetailState {
  mCaseDetailModel?: SchemeDetail;
  sCaseDetailModel?: SchemeDetail;
  spaceDesignList?: object[];
  designCardList?: Designer[];
  isHideHard?: boolean;
  showLoading?: boolean;
}

export interface HardStandardState {
  hardStandardList?: HardStandardSpace[];
}

/**
 * The server sends designerLables as one string while the page holds a list, hence the Omit and
 * the redeclared field.
 */
export interface DesignerState extends Omit<DesignerDetail, 'designerLables'> {
  data?: DesignerDetail;
  designerLables?: string[];
  showLoading?: boolean;
  /** The screen that holds the designer's card. */
  cnx?: ChangingPage<{ designerInfo?: DesignerDetail }>;
}

export function caseDetailData(
  page: RunPage<DetailState>,
  detail: SchemeDetail | null | undefined,
  programId?: Id,
) {
  if (!detail) return void alertNoDetail();
  for (const designer of detail.designerList ?? []) {
    const { roomList } = designer;
    // The list is replaced by one string, so ['A', 'B'] becomes 'A、B'. The array check lets a
    // detail that has been through here before pass unchanged.
    if (Array.isArray(roomList) && roomList.length > 0) designer.roomList = roomList.join('、');
  }
  // The detail is stamped with the id it was requested by, which a later load compares to find out
  // whether the run already holds this scheme.
  detail.programId = programId;
  page.run.update({ caseDetailModel: detail });
  page.setState({
    mCaseDetailModel: detail,
    sCaseDetailModel: detail,
    spaceDesignList: detail.spaceDesignList,
    designCardList: detail.designerList,
    showLoading: false,
    isHideHard: !detail.category || detail.category === SOFT_ONLY,
  });
  return detail;
}

/** Resolves with false when it failed. */
export async function getDesignerDetailById(
  page: ChangingPage<DesignerState>,
  designerId?: Id,
  forCard = false,
): Promise<boolean> {
  // The card asks without paging, while the designer's page asks for the first 30 entries.
  const body = forCard ? { designerId } : { designerId, pageSize: 30, pageNo: 1 };
  const data = payloadOf(await DesignerCardService.getDesignerDetailById.send(body));
  if (data && forCard) page.state.cnx?.setState({ designerInfo: data });
  else if (data) {
    // A missing or empty string gives an empty list, since splitting '' would give one blank
    // label.
    const designerLables = data.designerLables ? data.designerLables.split('、') : [];
    // The spread comes first so that the label list and the defaulted dnaList replace the raw
    // fields of the same names. The untouched answer stays available as data.
    page.setState({ ...data, data, designerLables, dnaList: data.dnaList ?? [] });
  }
  // Runs after a failure as well, so the loading sign goes away in either case.
  page.setState({ showLoading: false });
  return Boolean(data);
}
