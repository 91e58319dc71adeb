/*
 * Opens the viewers for a case's pictures and its panorama, turning plain arguments into what the
 * native side takes.
 */
import { phoneOS, webPage } from '@kelvra/platform';
import { FunNativeUtils } from '@/services';
import { CaseFurnitureActionService } from '../../dnaCase/actions/CaseFurnitureActionService';

/**
 * The index is zero-based within pictures, and one url serves as both the small and the large
 * image.
 */
export function browsePictures(index: number, pictures: { caption?: string; url?: string }[]): void {
  const items = pictures.map(({ caption, url }) => ({
    roomName: caption,
    brandPraise: '',
    imgUrl: url,
    bigImgUrl: url,
  }));
  CaseFurnitureActionService.lookBigImage(index, items, '方案详情');
}

export function openWalkthrough(url: string): void {
  if (phoneOS() === 'android') FunNativeUtils.redirectWebPage(url);
  else if (phoneOS() === 'ios') FunNativeUtils.openVrPage(url);
  else webPage.setAddress(url);
}
