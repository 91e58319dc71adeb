import { type Navigation, warn } from 'pre_box';
import { useEffect, useState } from 'react';
import { MineMenuConfig } from '@/component/common/constants/MineMenuConfig';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { newestOnly } from '@/component/load/newestOnly';
import { MessageAction, UserSession } from '@/services';
import { hearMessages } from '@/services/bus/hearMessages';
import { ImCore } from '@/services/chat';
import type { MaintainInfo, MarkData, PersonalCenter } from '@/services/session/PersonalCenter';
import { loadMenu, readCachedMenu } from '@/shared/mine/cachedMenu';
import { CustomAction } from '../feed/model/CustomAction';
import { store } from '../store';
import './userModel';

const version = 2;
const failed = (error: unknown) => warn('The personal centre is as it was:', error);
const { userModel } = store.dispatch;

/** The entries of the mine page with what marks them, kept up to date while the page is open. */
export function usePersonalCenter({ addListener }: Pick<Navigation, 'addListener'>) {
  const [data, setData] = useState(MineMenuConfig);
  const [markData, setMarkData] = useState<MarkData>({});
  const [maintainInfo, setMaintainInfo] = useState<MaintainInfo | null>(null);

  useEffect(() => {
    const menus = newestOnly();
    const marks = newestOnly();

    function loadCornerMark(): void {
      const isNewest = marks.begin();
      const show = <Answer>(request: Promise<Answer>, set: (answer: Answer) => void) =>
        request.then((answer) => {
          if (isNewest()) set(answer);
        }, failed);
      show(UserSession.getPersonalCenterCornerMark({ version }), setMarkData);
      show(UserSession.getUserMaintainInfo(), setMaintainInfo);
    }

    const showIf = (isNewest: () => boolean) => (menu?: PersonalCenter) => {
      if (menu && isNewest()) setData(menu);
    };

    function loadData(): void {
      const isNewest = menus.begin();
      loadMenu(UserSession.getPersonalCenter({ version }), showIf(isNewest))
        .then(() => isNewest() && loadCornerMark())
        .catch(failed);
      userModel.loadUserInfo().catch(failed);
    }

    function loadUser(): void {
      userModel.queryUserMemberInfo().catch(failed);
      loadData();
    }

    const messages = hearMessages({
      [MessageAction.MESSAGE_ACTION_USER_LOGIN]: loadUser,
      [MessageAction.MESSAGE_ACTION_USER_LOGOUT]() {
        ImCore.logout();
        marks.begin();
        setMarkData({});
        setMaintainInfo(null);
        CacheStorage.remove(CustomAction.HOME_HOUSE_INFO);
        loadData();
      },
      [MessageAction.ACTION_CHANGE_USER_INFO]() {
        userModel.loadUserInfo().catch(failed);
        readCachedMenu().then(showIf(menus.follow())).catch(failed);
      },
      [MessageAction.ACTION_KELINTEGRAL_REFRESH]: loadCornerMark,
    });
    const focus = addListener('didFocus', loadUser);
    return () => {
      messages.remove();
      focus.remove();
    };
  }, [addListener]);

  return { data, markData, maintainInfo };
}
