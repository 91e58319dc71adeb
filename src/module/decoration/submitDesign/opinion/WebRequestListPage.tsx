/*
 * Lists the opinions on a solution for the web, where the page may be reached from the solution
 * choice or directly by its address. Which of the two applies is settled on the first render and
 * decides both the source that is sent on and the way back. OpinionList reports what was pressed,
 * and open() changes the address and the page together.
 */
import { PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { callParam } from '@/component/common/utils/callParam';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import { OpinionList, type OpinionRoute, type RequestListParams } from './components/OpinionList';
import { OpinionTitleBar } from './components/OpinionTitleBar';
import { opinionStyles } from './components/opinionStyles';
import type { OpinionIds, SolutionLook } from './Opinion';
import { subjectOf } from './opinionRules';
import { closeWebView, isOpenedDirectly, showAddress } from './webAddress';

/** Opened directly, the page gets the keys of the address as its params. */
type Params = RequestListParams & SolutionLook;

export default function WebRequestListPage(props: ScreenProps<Params>) {
  const { navigation } = props;
  // Without solutionData, the params themselves describe the solution to OpinionList, which is why
  // Params includes SolutionLook.
  const [params] = useState(() => paramsOf<Params>(props));
  const [isDirect] = useState(isOpenedDirectly);
  // Opened directly, the page puts source '1' over any source in the params; otherwise the
  // caller's source stays.
  const subject = subjectOf(isDirect ? { ...params, source: '1' } : params);

  // A direct visit just closes the web view. Otherwise the caller's callback runs first, so its
  // counts reload, and then the address and the page go back.
  function back() {
    if (isDirect) return closeWebView();
    callParam(params.returnCallback);
    showAddress('WebCommitSolutionRequestPage');
    leavePage(navigation);
  }

  // The detail page's address gets a query, as in WebRequestDetailPage?isXiaoKel=true, but the
  // redirect uses the bare route name. The subject is spread last, so its keys win over those in
  // more.
  function open(route: OpinionRoute, more?: OpinionIds & { fromListPage?: string }): void {
    showAddress(route === 'WebRequestDetailPage' ? `${route}?isXiaoKel=true` : route);
    AppUtils.redirectPage(navigation, route, { ...more, ...subject });
  }

  return (
    <ScrollView style={PreStyles.container} contentContainerStyle={opinionStyles.scrolled}>
      <OpinionTitleBar closeCallback={back} />
      <OpinionList
        subject={subject}
        solution={params.solutionData ?? params}
        onFirst={() => open('WebEditRequestPage')}
        onAdd={() => open('WebEditRequestPage', { fromListPage: 'true' })}
        onOpen={open}
      />
    </ScrollView>
  );
}
