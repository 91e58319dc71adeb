import { daysAgo, dayText } from '../dates';
import { jsonLink, type SampleLinks } from '../sampleLinks';
import { albums } from './albums';

const livingRoom = { macId: 'A4:7B:9D:20:5E:01', facilityId: 7101, productId: 'KS2150' };
const { productId } = livingRoom;
const [{ record: album }] = albums;
const { groupDescription: _, ...albumHead } = album;
const bindUserVoList = [
  { mobile: '13800138004', userNikeName: '林晚晴', userId: 1004, bindId: 7502, bindState: 1 },
  { mobile: '13800138005', userNikeName: '王静怡', userId: 1005, bindId: 7503, bindState: 2 },
];

export const links: SampleLinks = [
  'rn://screen/ArtGalleryPage',
  'rn://screen/PopularLiteraturePage',
  'rn://screen/SelectedAlbumPage',
  jsonLink('screen/AlbumDetailsPage', { item: { ...albumHead, groupDescription: album.groupIntro } }),
  jsonLink('screen/ArtIntroductionPage', { text: `<p>${album.groupIntro}</p>` }),
  'rn://screen/PaintingDetailsPage?artId=6107',
  'rn://screen/PaintingDetailsPage?artId=6101',
  'rn://screen/PaintingDetailsPage?artId=6125',
  'rn://screen/MyScreenPage',
  { link: 'rn://screen/MyScreenPage', user: 'landlord' },
  { link: 'rn://screen/MyScreenPage', user: 'resident' },
  'rn://screen/DeviceManagePage',
  { link: 'rn://screen/DeviceManagePage', user: 'new' },
  jsonLink('screen/ScreenDetailPage', {
    screenInfo: {
      ...livingRoom,
      facilityName: '客厅画屏',
      bindType: 1,
      bindState: 1,
      bindTime: dayText(daysAgo(96)),
      bindUserVoList,
    },
  }),
  jsonLink('screen/QRCodeDetailPage', { codeValue: `${livingRoom.macId}:${productId}` }),
  'rn://screen/ScanQRCodePage',
  jsonLink('screen/BindScreenPage', { macId: 'A4:7B:9D:20:5E:05', productId, isAdmin: true, bindType: 1 }),
  jsonLink('screen/BindScreenPage', {
    macId: 'A4:7B:9D:20:5E:04',
    productId,
    deviceName: '展厅画屏',
    bindType: 0,
  }),
  jsonLink('screen/SelectImagePage', { img: { uri: 'picture://room/nordic-living' } }),
  jsonLink('screen/CustomPicPage', { img: { artId: 7301, artImage: 'picture://room/modern-living' } }),
  // It begins with a sheet, whatever is loaded below.
  { link: 'rn://screen/RemoteControllerPage', allows: ['something covers the way to ask again'] },
  { link: 'rn://screen/RemoteControllerPage', user: 'new' },
  jsonLink('screen/ShufflingSettingPage', livingRoom),
  jsonLink('screen/TimingSwitchDevicePage', livingRoom),
  jsonLink('screen/SwitchSettingsPage', {
    macId: livingRoom.macId,
    index: 0,
    time: [{ type: 2, startHour: 7, startMin: 30, endHour: 22, endMin: 0, isOpen: 1 }],
  }),
];
