import { Dimens } from 'dovra-design';
import { FootBar } from 'dovra-design/core';
import { PreImage, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoad } from '@/component/load';
import { useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { Title } from '@/component/title';
import { toastRefusal } from '@/component/toast/toastRefusal';
import { useBack } from '@/component/useBack';
import { WebViewAutoHeight } from '@/component/web/WebViewAutoHeight';
import { ask, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { colors, look } from '../look';
import { VoteButton } from './components/VoteButton';
import { DnaVoteAction, voteTitle } from './DnaVoteAction';
import { DnaVoteService } from './DnaVoteService';

export interface PelmoDnaVoteDetailParams {
  dnaId: Id;
  /** What the card knew; it shows until the design has loaded. */
  hasVote?: boolean;
}

const asDocument = (context: string) => `<!DOCTYPE html><html><head>
<meta charset="UTF-8">
<meta http-equiv="Content-Type" content="text/html; charset=gb2312">
<meta name="referrer" content="never">
</head><body>${context}</body></html>`;

function PelmoDnaVoteDetailPage(props: ScreenProps<PelmoDnaVoteDetailParams>) {
  const [{ dnaId = '', hasVote: cardHasVote }] = useState(() => paramsOf(props));
  const page = useChangingPage({ showPreLoading: false });
  const design = useLoad(() => ask(DnaVoteService.queryVoteDnaInfo, { dnaId }), [], {
    onError: toastRefusal,
  });
  const { detailContent, pictureUrl, hasVote } = design.data ?? {};
  const back = useBack(props, { to: 'pop' });

  function vote() {
    if (!hasVote) DnaVoteAction.pelmoDnaVoteDetailDoVote(page, dnaId);
  }

  return (
    <View style={look.page}>
      <Title title={voteTitle} onLeftClick={back} />
      <ScrollView contentContainerStyle={styles.column}>
        <PreImage uri={pictureUrl} style={styles.picture} />
        {detailContent ? (
          <WebViewAutoHeight source={{ html: asDocument(detailContent) }} minHeight={Dimens.p600} />
        ) : null}
      </ScrollView>
      <FootBar style={styles.bar}>
        <VoteButton hasVote={cardHasVote === true || hasVote} onPress={vote} isLarge />
      </FootBar>
      <BusyOverlay isBusy={page.state.showPreLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Dimens.p30, paddingBottom: Dimens.p30 },
  picture: { width: '100%', height: Dimens.p500 },
  bar: {
    justifyContent: 'center',
    height: Dimens.p120,
    paddingHorizontal: Dimens.p40,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
});

export default Page({ name: voteTitle })(PelmoDnaVoteDetailPage);
