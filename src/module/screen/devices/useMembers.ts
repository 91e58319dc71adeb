import { Toast } from 'dovra-design';
import { useCallback, useEffect, useRef, useState } from 'react';
import { newestOnly } from '@/component/load/newestOnly';
import { coverWith, usePageScope } from '@/component/page';
import { toastRefusal } from '@/component/toast/toastRefusal';
import { listOf, sameId } from '@/services';
import type { Question } from '../components/Question';
import type { Screen, ScreenMember } from '../records';
import { isApproved } from '../service/screens';
import { DeviceService } from './DeviceService';

export const UNNAMED = '默认用户';

const REFRESH_DELAY = 500;
const LEAVE_DELAY = 1000;

/** Approving and unbinding on a screen's settings page. `leave` follows the user's own unbinding. */
export function useMembers(screenInfo: Screen, onChange: () => void, leave: () => void) {
  const scope = usePageScope();
  const [screen, setScreen] = useState(screenInfo);
  const [isApproving, setIsApproving] = useState(false);
  const [question, setQuestion] = useState<Question>();
  const { facilityId } = screenInfo;
  const members = listOf(screen.bindUserVoList);

  const isUnbound = useRef(false);
  const [refreshes] = useState(newestOnly);
  /** Resolves with false when the screen could not be loaded. */
  const refreshSoon = useCallback(async (): Promise<boolean> => {
    const isNewest = refreshes.begin();
    await new Promise((resume) => setTimeout(resume, REFRESH_DELAY));
    try {
      // The service refuses a screen that is no longer the user's.
      if (!scope.isOpen || isUnbound.current) return true;
      const next = await DeviceService.queryUserDevice(facilityId);
      if (isNewest()) setScreen(next);
      return true;
    } catch (error) {
      toastRefusal(error);
      return false;
    }
  }, [scope, refreshes, facilityId]);
  useEffect(() => scope.keepFresh(refreshSoon), [scope, refreshSoon]);

  const approve = ({ bindId }: ScreenMember) =>
    scope.write(() => DeviceService.updateScreenAuthor(bindId), {
      once: `approve member ${bindId}`,
      onBusy: setIsApproving,
      onSuccess() {
        onChange();
        Toast.info('通过审核成功');
      },
    });

  const unbinding = { onBusy: coverWith(' '), onError: () => Toast.info('解绑失败') };
  const confirm = (text: string, unbind: () => void) =>
    setQuestion({ text, buttons: [['取消'], ['确定', unbind]] });

  const unbindMember = ({ userId, userNikeName }: ScreenMember) =>
    confirm(`真的要解绑用户${userNikeName || UNNAMED}吗？`, () =>
      scope.write(
        async () => {
          // Without the id the service would unbind the user instead.
          if (!userId) throw new Error('The member has no id');
          await DeviceService.deleteScreen(facilityId, userId);
          onChange();
          await refreshSoon();
        },
        { once: `unbind member ${facilityId} ${userId}`, ...unbinding },
      ),
    );

  function unbindSelf() {
    if (members.some(isApproved)) {
      return setQuestion({ text: '当前设备尚有其他成员用户，请先去解绑他们', buttons: [['确定']] });
    }
    confirm(`您是否确认解绑设备${screen.facilityName ?? ''}?`, () =>
      scope.write(() => DeviceService.deleteScreen(facilityId), {
        once: `unbind screen ${facilityId}`,
        ...unbinding,
        async find() {
          const screens = await DeviceService.queryScreenList();
          const isBound = screens.some((each) => sameId(each.facilityId, facilityId));
          return isBound ? undefined : { result: undefined };
        },
        onSuccess() {
          isUnbound.current = true;
          onChange();
          Toast.info('解绑成功');
          scope.leave(leave, LEAVE_DELAY);
        },
      }),
    );
  }

  const closeQuestion = () => setQuestion(undefined);
  return { screen, members, isApproving, question, closeQuestion, approve, unbindMember, unbindSelf };
}
