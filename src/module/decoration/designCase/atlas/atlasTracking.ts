/*
 * Builds the tracking events of the atlas pages: a step to the next case, the choice of a case,
 * and the attributes of a page view.
 */
import '../../submitDesign/models';
import type { ScreenProps } from 'pre_box';
import { EventFunc } from '@/services/tracking';
import type { RootState } from '../../store';
import type { AtlasParams } from './useAtlas';

export const ATLAS_PAGE = 'DNA图集页';

export const trackNext = EventFunc({ name: '下一套DNA', id: 'action_submit_design_dna_next' });

const trackChosen = EventFunc({ name: '选这套DNA', id: 'action_submit_design_select_current_dna' });
/**
 * `kind` is spread after `page_title` and can replace it, but can't replace `list_pos`.
 */
export const trackChoice = (kind: object, dnaIndex: number) =>
  trackChosen({ page_title: ATLAS_PAGE, ...kind, list_pos: dnaIndex });

/**
 * The model's value comes first, then the opener's. Since `||` skips 0, index 0 falls through to
 * `screenProps`, while -1 is reported as it is.
 */
export const viewAttributes = (
  { navigation, screenProps }: ScreenProps<AtlasParams>,
  { dnaDetailModel }: RootState,
) => ({
  list_pos: dnaDetailModel.dnaIndex || screenProps?.dnaIndex || 0,
  page_from: navigation.state.params?.openFrom || screenProps?.openFrom || '',
});
