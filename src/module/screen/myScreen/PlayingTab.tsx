import { Colors, Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TabPager } from '@/component/tabs/TabPager';
import { looks } from '../components/looks';
import { type EmptyKind, ScreenEmptyView } from '../components/ScreenEmptyView';
import type { Screen } from '../records';
import { onlineText } from '../service/screens';
import { DevicePlayingList } from './DevicePlayingList';

interface PlayingTabProps {
  screenList: Screen[];
  emptyKind: EmptyKind;
  retry(): void;
  refresh(): void;
}

export function PlayingTab({ screenList, emptyKind, retry, refresh }: PlayingTabProps) {
  const [showTips, setShowTips] = useState(true);
  if (!screenList.length) return <ScreenEmptyView kind={emptyKind} onPress={retry} />;
  const renderList = (index: number) => (
    <DevicePlayingList key={screenList[index].facilityId} item={screenList[index]} refresh={refresh} />
  );
  return (
    <>
      {showTips ? (
        <View style={[looks.spread, styles.tips]}>
          <Text numberOfLines={1} style={styles.text}>
            <Icon name="assist_info" size={PreDimens.p20} />{' '}
            图片删除仅是从画屏上消失，并不会关联删除图片原文件（已购、上传）
          </Text>
          <Press aria-label="关闭提示" onPress={() => setShowTips(false)} style={styles.close}>
            <Icon name="tinyclose" size={PreDimens.p24} color={Colors.Orange} />
          </Press>
        </View>
      ) : null}
      {screenList.length === 1 ? (
        renderList(0)
      ) : (
        <TabPager
          key={screenList.map(({ facilityId }) => facilityId).join()}
          look="plain"
          isLocked
          labels={screenList.map((screen) => `${screen.facilityName ?? ''} (${onlineText(screen)})`)}
          renderPage={renderList}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tips: { paddingLeft: PreDimens.p18, backgroundColor: PreColors.Orange.orange_12 },
  text: { flex: 1, fontSize: PreDimens.p20, color: Colors.Orange },
  close: { paddingVertical: PreDimens.p22, paddingHorizontal: PreDimens.p14 },
});
