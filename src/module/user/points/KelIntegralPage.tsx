import { Dimens, FlatList, Message } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, type FlatList as PlatformList, StyleSheet, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { useBack } from '@/component/useBack';
import { ask, failText, listOf, ServiceError } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { EventFunc, Page } from '@/services/tracking';
import { look } from '../look';
import { ArtworkPair, ExchangeBar } from './Exchange';
import { type Artwork, PointsApi, type SignInfo } from './PointsApi';
import { getIntegral, heardBac } from './PointsImages';
import { Balance, PointsBar } from './parts';
import { SignInAward, StreakCard } from './SignIn';
import { useArtworks } from './useArtworks';

const fromHere = { page_title: '我的Kel积分' };

async function loadBalance(): Promise<number> {
  const { kvbAccountVo } = await ask(PointsApi.myKvb, { pageNo: 1, pageSize: 10 });
  return kvbAccountVo?.amount ?? 0;
}

/** Asking signs in for today. `onAward` runs even when a newer load has begun. */
async function signIn(onAward: (signInfo: SignInfo) => void): Promise<SignInfo> {
  const envelope = await PointsApi.queryUserSignInInfo(null);
  if (envelope.code !== 1 || !envelope.obj) throw new ServiceError(envelope, failText(envelope));
  if (Number(envelope.ext?.awardIntegral) > 0) onAward(envelope.obj);
  return envelope.obj;
}

const pairsOf = (artworks: readonly Artwork[]) =>
  Array.from({ length: Math.ceil(artworks.length / 2) }, (_, row) => artworks.slice(2 * row, 2 * row + 2));

function KelIntegralPage(props: ScreenProps) {
  const { navigation } = props;
  const [award, setAward] = useState<SignInfo>();
  const [selectIndex, setSelectIndex] = useState(-1);
  const back = useBack(props, { to: 'pop' });
  function showAward(signInfo: SignInfo) {
    setAward(signInfo);
    Message.sendMessage('KelIntegralRefresh', {});
  }
  const account = useLoad(() => signIn(showAward));
  const balance = useLoad(loadBalance);
  const types = useLoad(() => ask(PointsApi.loadArtFilterTypes, null));
  const sections = listOf(types.data?.priceSectionList);
  const artworks = useArtworks();

  const list = useRef<PlatformList>(null);
  const offset = useRef(0);
  const headerHeight = useRef(0);

  function selectSection(index: number) {
    setSelectIndex(index);
    // The other artworks begin right below the bar.
    if (offset.current > headerHeight.current)
      list.current?.scrollToOffset({ offset: headerHeight.current, animated: false });
    artworks.showSection(sections[index].id);
  }

  function loadOthers() {
    void balance.refresh();
    void types.refresh();
    void artworks.refresh();
  }
  function loadData() {
    void account.refresh();
    loadOthers();
  }
  useMessage('KelIntegralRefresh', loadData);

  function openTasks() {
    EventFunc({ name: '积分任务页入口', id: 'action_integral_task_id' })(fromHere);
    // Without params of its own the page would take this one's launch props, and leave the bundle on back.
    navigation.navigate('KelIntegralTaskPage', { localFrom: 'KelIntegralPage' });
  }

  function openRecords() {
    EventFunc({ name: '积分明细入口', id: 'action_integral_detail_id' })(fromHere);
    navigation.push('KelIntegralDetail');
  }

  return (
    <View style={look.page}>
      <PointsBar navigation={navigation} onBack={back} />
      <LoadView {...account} retry={() => account.retry().then(loadOthers)}>
        {(signInfo) => (
          <FlatList
            ref={list}
            onScroll={({ nativeEvent }) => {
              offset.current = nativeEvent.contentOffset.y;
            }}
            data={[undefined, ...pairsOf(artworks.data)]}
            renderRow={(pair) =>
              pair ? (
                <ArtworkPair artworks={pair} />
              ) : (
                <ExchangeBar sections={sections} selectIndex={selectIndex} onSelect={selectSection} />
              )
            }
            stickyHeaderIndices={[1]}
            ListHeaderComponent={
              <View
                onLayout={({ nativeEvent }) => {
                  headerHeight.current = nativeEvent.layout.height;
                }}
              >
                <Image source={heardBac} style={look.backdrop} />
                <Balance
                  amount={balance.data}
                  button={{ label: '赚积分', picture: getIntegral }}
                  onPress={openTasks}
                />
                <StreakCard signInfo={signInfo} onRecords={openRecords} />
              </View>
            }
            ListFooterComponent={<View style={styles.footer} />}
            noRefresh={!account.isRefreshing}
            onRefresh={loadData}
            onEndReached={() => artworks.loadMore()}
          />
        )}
      </LoadView>
      {award && <SignInAward record={award.activityTaskRecordDto} close={() => setAward(undefined)} />}
    </View>
  );
}

export default Page({ name: '我的Kel积分' })(KelIntegralPage);

const styles = StyleSheet.create({ footer: { height: Dimens.p80 } });
