import { phoneOS } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { useNavigation } from 'pre_box';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { withCamera } from '@/component/camera/withPermission';
import { useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import type { Id } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { looks } from '../components/looks';
import { PictureList, usePictures, useTransitionEnd } from '../components/PictureList';
import { type EmptyKind, ScreenEmptyView } from '../components/ScreenEmptyView';
import { BottomButton } from '../components/WideButton';
import type { Painting } from '../records';
import { UserScreenService } from '../service/UserScreenService';
import { UploadCard } from './cards';
import { UsageBar } from './UsageBar';
import { usePhotoSource } from './usePhotoSource';

const TAP_GAP = 600;
const PICKER_CLOSE_TIME = 400;

export function UploadTab({ emptyKind }: { emptyKind: EmptyKind }) {
  const navigation = useNavigation();
  const scope = usePageScope();
  const transitionEnd = useTransitionEnd();
  const list = usePictures(UserScreenService.queryUserCustomList);
  const personArea = useLoad(() =>
    Promise.resolve(transitionEnd).then(UserScreenService.queryUserCustomUsageRate),
  );
  const refresh = () => Promise.all([personArea.refresh(), list.refresh()]);
  useEvent('personRefresh', refresh);

  const [isEdit, setIsEdit] = useState(false);
  const [showTips, setShowTips] = useState(false);
  const [selectArr, setSelectArr] = useState<Id[]>([]);
  const toggleEdit = () => {
    if (isEdit) setSelectArr([]);
    setIsEdit(!isEdit);
  };
  const toggle = ({ artId }: Painting) =>
    setSelectArr((ids) => (ids.includes(artId) ? ids.filter((id) => id !== artId) : [...ids, artId]));
  const deleteSelected = () => {
    const remove = () => {
      setIsEdit(false);
      return UserScreenService.batchDeletePersonalWorks(selectArr);
    };
    void scope.write(remove, {
      once: `delete pictures ${selectArr}`,
      onSuccess: () => setSelectArr([]),
    });
  };

  const againTime = useRef(0);
  const open = (img: Painting) => {
    if (Date.now() - againTime.current > TAP_GAP) navigation?.navigate('CustomPicPage', { img });
    againTime.current = Date.now();
  };

  const { choosePhoto, sheet } = usePhotoSource();
  const preview = (uri: string): void => navigation?.navigate('SelectImagePage', { img: { uri } });
  const { used, sum } = personArea.data ?? {};
  const upload = () => {
    if (!(Number(sum) > Number(used)))
      return Toast.info('上传空间已满，如需继续上传可选择删除部分图片后重试');
    const choose = () => choosePhoto((uri) => scope.after(PICKER_CLOSE_TIME, () => preview(uri)));
    if (phoneOS() === 'ios') choose();
    else withCamera(choose);
  };

  // Asked only about touches that no button or card takes.
  const closeTips = () => {
    setShowTips(false);
    return false;
  };

  const isListed = list.data.length > 0;
  return (
    <View onStartShouldSetResponder={closeTips} style={looks.fill}>
      {isListed ? (
        <UsageBar
          used={used}
          sum={sum}
          isEdit={isEdit}
          showTips={showTips}
          onToggleEdit={toggleEdit}
          onToggleTips={() => setShowTips(!showTips)}
        />
      ) : null}
      <PictureList
        list={list}
        onRefresh={refresh}
        empty={<ScreenEmptyView kind={emptyKind} onPress={() => withCamera(() => choosePhoto(preview))} />}
        renderItem={(item) => (
          <UploadCard
            item={item}
            action={open}
            isEdit={isEdit}
            isSelected={selectArr.includes(item.artId)}
            selectPress={toggle}
          />
        )}
      />
      {isListed ? (
        <BottomButton
          title={isEdit ? '删除所选' : '个人上传'}
          disabled={isEdit && !selectArr.length}
          onPress={isEdit ? deleteSelected : upload}
        />
      ) : null}
      {sheet}
    </View>
  );
}
