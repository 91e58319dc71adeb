/*
 * Shows one opinion read-only. The ids in the params go to useOpinion, LoadView takes its loading
 * state, and the loaded spaces reach OpinionForm without an onChange, which is what locks the tags
 * and the remarks. An opinion without spaces gives the form an empty list.
 */
import { NavigationBar } from 'dovra-design';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { LoadView } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { OpinionForm } from './components/OpinionForm';
import type { OpinionIds, OpinionSubject } from './Opinion';
import { useOpinion } from './useOpinion';
import { closeWebView, isOpenedDirectly } from './webAddress';

type Params = OpinionSubject & OpinionIds;

/** An opinion that the designer has taken up, and that can't be changed any more. */
export default function WebRequestDetailPage(props: ScreenProps<Params>) {
  const opinion = useOpinion(paramsOf<Params>(props));
  // The function itself is passed, so React calls it once, on the first render, and back() keeps
  // to that answer.
  const [isDirect] = useState(isOpenedDirectly);
  const back = () => (isDirect ? closeWebView() : leavePage(props.navigation));
  return (
    <View style={PreStyles.container}>
      <NavigationBar title="方案修改意见" onLeftClick={back} />
      <LoadView {...opinion}>
        {({ reviseOpinionList }) => <OpinionForm spaces={reviseOpinionList ?? []} />}
      </LoadView>
    </View>
  );
}
