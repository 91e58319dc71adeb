import { Colors, Toast } from 'dovra-design';
import { FootBar } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { useCallback, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { usePageScope } from '@/component/page';
import { sameId } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { useNewest } from '@/services/bus/useNewest';
import { looks } from '../components/looks';
import { PictureList, usePictures } from '../components/PictureList';
import { type Question, QuestionModal } from '../components/Question';
import { ScreenEmptyView } from '../components/ScreenEmptyView';
import type { PlayingImage, Screen } from '../records';
import { ScreenImages } from '../ScreenImages';
import { isOnline } from '../service/screens';
import { UserScreenService } from '../service/UserScreenService';
import { PlayingCard } from './cards';

interface DevicePlayingListProps {
  item: Screen;
  /** Loads the screens again: one that was off may have been switched on since. */
  refresh(): void;
}

export function DevicePlayingList({ item: screen, refresh }: DevicePlayingListProps) {
  const scope = usePageScope();
  const list = usePictures(() => UserScreenService.queryUserDevice(screen.facilityId));
  const [question, setQuestion] = useState<Question>();
  useEvent('pushScreenRefresh', (ids) => {
    if (ids.some((id) => sameId(id, screen.facilityId))) scope.after(1000, list.refresh);
  });

  const remove = ({ imgId }: PlayingImage) =>
    scope.write(() => UserScreenService.removeFromScreen(screen.macId, imgId), {
      once: `remove picture ${screen.macId} ${imgId}`,
      key: imgId,
      onError: () => Toast.info('删除失败'),
      onSuccess() {
        Toast.info('删除成功');
        scope.after(500, list.refresh);
      },
    });
  const askToRemove = useNewest((image: PlayingImage) => {
    if (!isOnline(screen)) {
      Toast.info('设备不在线，请检查是否开机并已联网');
      return refresh();
    }
    setQuestion({
      text: '是否将该画从画屏中删除，操作后将不再显示。',
      buttons: [['取消'], ['确认', () => remove(image)]],
    });
  });
  const renderCard = useCallback(
    (image: PlayingImage) => <PlayingCard item={image} action={askToRemove} />,
    [askToRemove],
  );

  return (
    <View style={looks.fill}>
      <PictureList list={list} renderItem={renderCard} empty={<ScreenEmptyView kind="playing" />} />
      {list.data.length ? (
        <FootBar style={[looks.spread, styles.bar]}>
          <View style={looks.inline}>
            <Image source={ScreenImages.ic_play} style={styles.icon} />
            <Text style={looks.text}>当前画屏播放中画作({list.data.length})</Text>
          </View>
          <View style={looks.inline}>
            <Image source={ScreenImages.ic_xun} style={styles.icon} />
            <Text style={looks.note}>循环播放</Text>
          </View>
        </FootBar>
      ) : null}
      <QuestionModal question={question} onClose={() => setQuestion(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: PreDimens.p100,
    paddingHorizontal: PreDimens.p28,
    backgroundColor: Colors.White,
  },
  icon: { width: PreDimens.p36, height: PreDimens.p36 },
});
