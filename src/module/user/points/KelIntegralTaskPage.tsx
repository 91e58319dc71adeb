import { Dimens, NavigationBar, RefreshScrollView } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import type { ScreenProps } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { ask, listOf, UrlDispatcher } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { EventFunc, Page } from '@/services/tracking';
import { colors, look } from '../look';
import { PointsApi, type Task } from './PointsApi';
import { money } from './PointsImages';
import { isDone, taskButtonText } from './pointsTexts';

function openTask(task: Task): void {
  if (!task.openUrl || isDone(task)) return;
  EventFunc({ name: '去完成按钮', id: 'action_integral_complete_id' })({
    page_title: '积分任务页',
    open_url: task.openUrl,
  });
  UrlDispatcher.push(task.openUrl);
}

const TaskRow = ({ task }: { task: Task }) => (
  <View style={[look.row, styles.task]}>
    <Picture source={{ uri: task.imageUrl ?? '' }} style={styles.picture} />
    <View style={look.fill}>
      <View style={[look.row, styles.name]}>
        <Text style={[look.title, styles.taskName]}>{task.taskName}</Text>
        <Text style={[look.note, look.orange]}>{`+${task.awardIntegral ?? 0}积分`}</Text>
        <Image source={money} style={styles.coin} />
      </View>
      <Text style={look.note}>{task.taskDesc}</Text>
    </View>
    <Press
      guard={500}
      hitSlop={6}
      style={[look.centred, styles.button, isDone(task) && styles.done]}
      pressedStyle={!!task.openUrl && styles.pressed}
      onPress={() => openTask(task)}
    >
      <Text style={[look.note, look.white]}>{taskButtonText(task)}</Text>
    </Press>
  </View>
);

function KelIntegralTaskPage(props: ScreenProps<{ localFrom?: string }>) {
  const back = useBack(
    props,
    paramsOf(props).localFrom === 'UserHomePage' ? { to: 'host', popsAndroidTracker: true } : {},
  );
  const groups = useLoad(() => ask(PointsApi.queryUserActivityTaskList, null), [], {
    isEmpty: (list) => !list.length,
    failure: () => ({ status: 'business_error' }),
  });
  useMessage('KelIntegralRefresh', groups.refresh);
  return (
    <View style={look.palePage}>
      <NavigationBar title="福利任务" onLeftClick={back} />
      <LoadView {...groups}>
        {(list) => (
          <RefreshScrollView
            pullHeight={64}
            refreshing={groups.isRefreshing}
            style={look.palePage}
            onRefresh={groups.refresh}
          >
            {list.filter(Boolean).map(({ taskTypeName, activityTaskList }) => (
              <View key={taskTypeName} style={styles.group}>
                <Text style={[look.title, styles.groupName]}>{taskTypeName}</Text>
                {listOf(activityTaskList).map((task) => (
                  <TaskRow key={task.taskName} task={task} />
                ))}
              </View>
            ))}
          </RefreshScrollView>
        )}
      </LoadView>
    </View>
  );
}

export default Page({ name: '积分任务页' })(KelIntegralTaskPage);

const styles = StyleSheet.create({
  group: { marginTop: Dimens.p20, paddingHorizontal: Dimens.p30, backgroundColor: 'white' },
  groupName: { marginVertical: Dimens.p28 },
  task: {
    gap: Dimens.p20,
    paddingVertical: Dimens.p28,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  picture: { width: Dimens.p92, height: Dimens.p92 },
  name: { gap: Dimens.p8, marginBottom: Dimens.p6 },
  taskName: { flexShrink: 1, fontSize: Dimens.p28 },
  coin: { width: Dimens.p26, height: Dimens.p26 },
  button: {
    minWidth: Dimens.p148,
    height: Dimens.p56,
    paddingHorizontal: Dimens.p16,
    borderRadius: Dimens.p28,
    backgroundColor: colors.amber,
  },
  done: { backgroundColor: colors.paleAmber },
  pressed: { opacity: 0.7 },
});
