import {
  type ChatExtras,
  type PickedPicture,
  type PickerAnswer,
  phoneOS,
  requestCamera,
  setting,
} from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { Alert } from 'react-native';
import { CameraImagePicker, preparedCopy } from '@/component/camera/CameraImagePicker';
import { noCamera } from '@/component/camera/withPermission';
import { Thumb } from '@/services/chat';
import { IMenuAction, IMessageType } from '../ChatMessage';
import { chatLog } from '../chatLog';
import { onSend, withScheme } from './sendMessage';

const MAX_PICKED = 9;
const DEFAULT_VIDEO_LIMIT = 50 * 1024 * 1024;
const androidOptions = { videoQuality: 'low', quality: 0.8, noData: true };

function sendPicture(picture: Partial<PickedPicture>): void {
  const { uri, width, height } = picture;
  const extras = { fileUrl: uri, uploadUrl: preparedCopy(picture), imgWidth: width, imgHeight: height };
  void onSend({ msgType: IMessageType.IMAGE, extras });
}

function refusesVideo({ fileSize = 0 }: PickedPicture): boolean {
  const isTooLarge = fileSize > (setting('chatVideoLimit') || DEFAULT_VIDEO_LIMIT);
  if (isTooLarge) Toast.info('视频过大，无法发送');
  return isTooLarge;
}

const doVideoMsg = (extras: ChatExtras) =>
  void onSend({
    msgType: IMessageType.VIDEO,
    extras: { ...extras, uploadUrl: extras.uploadUrl || extras.fileUrl },
  });

export async function doImageMsg(result?: PickerAnswer | null): Promise<void> {
  if (result?.uri) return sendPicture(result);
  const { type, data = [] } = result ?? {};
  if (type === 0 || type === 2) data.forEach(sendPicture);
  if (type !== 1 || !data[0] || refusesVideo(data[0])) return;
  const still = await Thumb.get(data[0].uri);
  if (!still?.path) return;
  doVideoMsg({
    fileUrl: withScheme(data[0].uri),
    uploadUrl: preparedCopy(data[0]),
    thumbUrl: withScheme(still.path),
    imgWidth: still.width,
    imgHeight: still.height,
  });
}

const launch = (picker: 'launchImageLibrary' | 'launchCamera', options: object) =>
  new Promise<PickerAnswer | undefined>((resolve) =>
    CameraImagePicker[picker]({ ...androidOptions, ...options }, resolve),
  );

async function pickPhoto(): Promise<void> {
  if (phoneOS() !== 'ios') {
    return doImageMsg(await launch('launchImageLibrary', { mediaType: 'mixed', maxNum: MAX_PICKED }));
  }
  const data = (await CameraImagePicker.showPickerForIM(MAX_PICKED)) ?? [];
  if (!data[0]?.videoUri) return doImageMsg({ type: 0, data });
  if (refusesVideo(data[0])) return;
  const { videoUri, uploadUri, uri, width, height } = data[0];
  doVideoMsg({ fileUrl: videoUri, uploadUrl: uploadUri, thumbUrl: uri, imgWidth: width, imgHeight: height });
}

async function takePhoto(): Promise<void> {
  if (phoneOS() === 'ios') return doImageMsg((await CameraImagePicker.showCamera())?.[0]);
  if (!(await requestCamera())) return Alert.alert(noCamera);
  await doImageMsg(await launch('launchCamera', { mediaType: 'photo' }));
}

export async function onMenuAction(action: number): Promise<void> {
  if (action === IMenuAction.TAKE_PHOTO)
    await pickPhoto().catch(() => chatLog.error('showPickerForIM warning'));
  if (action === IMenuAction.PICKER_CAMERA)
    await takePhoto().catch((error) => chatLog.error('takePhoto ', error));
}
