/*
 * Shows the stored painting passed in the route and pushes it by its `artId`, while the image
 * serves only as the preview. Without an `artId` the page stays blank under its title.
 */
import type { ScreenProps } from 'pre_box';
import { paramsOf } from '@/component/page/paramsOf';
import { ScreenPage } from '../components/ScreenPage';
import { pushRoads } from '../push/pushRoads';
import type { Painting } from '../records';
import { UserScreenService } from '../service/UserScreenService';
import { PhotoPush } from './PhotoPush';

/** Pushes a photo that was uploaded before. */
export default function CustomPicPage(props: ScreenProps<{ img: Painting }>) {
  const { navigation } = props;
  const { img } = paramsOf(props);
  return (
    <ScreenPage navigation={navigation} title="添加画屏" isGrey>
      {img?.artId ? (
        <PhotoPush
          navigation={navigation}
          uri={img.artImage}
          road={pushRoads.storedWork}
          send={(macIdList, onSending) => {
            // Nothing is uploaded here, so reports may count from the moment the request starts.
            onSending();
            return UserScreenService.pushScreenPerson(img.artId, macIdList);
          }}
        />
      ) : null}
    </ScreenPage>
  );
}
