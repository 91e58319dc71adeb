/*
 * Previews a picture by its local `uri` and uploads it as part of the push. `onSending` goes on to
 * the service call, since reports may count only after the upload. Without a `uri` the page shows
 * its title alone.
 */
import type { ScreenProps } from 'pre_box';
import { paramsOf } from '@/component/page/paramsOf';
import { ScreenPage } from '../components/ScreenPage';
import { pushRoads } from '../push/pushRoads';
import { UserScreenService } from '../service/UserScreenService';
import { PhotoPush } from './PhotoPush';

/** Pushes a photo of the phone. */
export default function SelectImagePage(props: ScreenProps<{ img: { uri: string } }>) {
  const { navigation } = props;
  const uri = paramsOf(props).img?.uri;
  return (
    <ScreenPage navigation={navigation} title="添加画屏" isGrey>
      {uri ? (
        <PhotoPush
          navigation={navigation}
          uri={uri}
          road={pushRoads.photo}
          send={(macIdList, onSending) => UserScreenService.addPersonalWorkPush(uri, macIdList, onSending)}
        />
      ) : null}
    </ScreenPage>
  );
}
