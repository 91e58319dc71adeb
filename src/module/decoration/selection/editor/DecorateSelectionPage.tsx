/*
 * Opens the selection editor, with or without a draft at hand. When the params already carry
 * `draftData`, the editor is shown at once. Otherwise the draft is loaded through the shared
 * `solutionDetailModel`, read back from the store and added to the params, so the editor finds it
 * in the same place either way. Until then a title and the loading state stand in for the editor.
 */
import { paramsOf } from '@/component/page/paramsOf';
import '../../decorate/models';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { LoadView, useLoad, useRefreshed } from '@/component/load';
import { Title } from '@/component/title';
import { type Id, ServiceError } from '@/services';
import { Page } from '@/services/tracking';
import { SolutionType } from '../../decorate/DecorateConst';
import type { DecorateParams, DraftContent } from '../../decorate/types';
import { isOn } from '../../solution/SolutionDetailParams';
import { useVisitStore, type VisitStore } from '../../store';
import { SelectionEditorView } from './SelectionEditorView';

export interface DecorateSelectionParams extends DecorateParams {
  programId?: Id;
  /** Read only by a link, which carries no draft. */
  solutionVersionId?: string;
  dataType?: SolutionType;
  readingMode?: boolean | string;
  /** The last two are only kept with the model's params. */
  houseInfo?: object;
  afterReplacePlanSkuList?: unknown;
}

type Props = ScreenProps<DecorateSelectionParams>;

/**
 * The query hands its draft over through the store, not as a result. Clearing the store's draft
 * first keeps one left by an earlier solution from being taken for this one.
 */
async function loadDraft(
  { getState, dispatch }: VisitStore,
  { programId, orderId, solutionVersionId }: DecorateSelectionParams,
): Promise<DraftContent> {
  const model = dispatch.solutionDetailModel;
  // Thrown when the query ends with neither a draft nor a call to `errorCallback`.
  let failure = new ServiceError({ code: 2 }, '');
  model.setDraftData(null);
  await model.queryDataForSolution({
    programId,
    orderId,
    versionId: solutionVersionId,
    errorCallback(envelope) {
      failure = new ServiceError(envelope, envelope.ext?.msg ?? '');
    },
  });
  const draft = getState().solutionDetailModel.draftData?.draftContent;
  // Only a missing draft counts as failure: an error reported alongside a draft is dropped.
  if (!draft) throw failure;
  return draft;
}

function LinkedEditor({ params, ...props }: Props & { params: DecorateSelectionParams }) {
  const visit = useVisitStore();
  // Once the editor is open, a write elsewhere must not load the draft again.
  const opened = useRef<DraftContent>(undefined);
  const draft = useLoad(async () => {
    // A failed load leaves the ref unset, so the next run queries again.
    opened.current ??= await loadDraft(visit, params);
    return opened.current;
  });
  // Also the refresh's dependency: while false, the callback ends with `true` and sends no query.
  const isOpen = Boolean(draft.data);
  const { programId, orderId } = params;
  // What the order's grade takes off depends on its stage.
  useRefreshed(
    async () => !isOpen || visit.dispatch.solutionDetailModel.queryOrderSolutionInfo({ programId, orderId }),
    [isOpen],
  );
  if (draft.data) return <Editor {...props} params={{ ...params, draftData: draft.data }} />;
  return (
    <View style={PreStyles.container}>
      <Title {...props} title="软硬装选配" />
      <LoadView {...draft}>{() => null}</LoadView>
    </View>
  );
}

const Editor = ({ navigation, params }: Props & { params: DecorateSelectionParams }) => (
  <SelectionEditorView navigation={navigation} params={params} opensForReading={isOn(params.readingMode)} />
);

/** The lists in which the items of a solution are exchanged, removed and added. */
function DecorateSelectionPage(props: Props) {
  // Read once, so later props can't swap the draft or switch between the two branches while the
  // page is mounted.
  const [params] = useState(() => paramsOf(props));
  return params.draftData ? (
    <Editor {...props} params={params} />
  ) : (
    <LinkedEditor {...props} params={params} />
  );
}

const typeNames: Partial<Record<SolutionType, string>> = { draft: '草稿方案', order: '签约方案' };

export default Page<Props>({
  name: '软硬装选配页',
  value({ navigation, screenProps }) {
    // Ids in `screenProps` win over those in the navigation params.
    const { programId, orderId, dataType = SolutionType.solution } = navigation.state.params ?? {};
    return {
      programId: screenProps?.programId ?? programId ?? '',
      orderId: screenProps?.orderId ?? orderId ?? '',
      type: typeNames[dataType] ?? '方案',
      page_type: '列表选配',
    };
  },
})(DecorateSelectionPage);
