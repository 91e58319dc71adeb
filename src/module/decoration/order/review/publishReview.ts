import { phoneOS } from '@kelvra/platform';
import type { Step } from '@/component/page/PageScope';
import { ask, FunNativeUtils } from '@/services';
import { type PictureEntry, uploadPicture, uploadProfiles } from '@/services/upload';
import { type ReviewBody, ReviewService } from './ReviewService';

/** Uploads the pictures one by one, then creates the review. Closing the page ends it at the next step. */
export async function publishReview(
  step: Step,
  review: Omit<ReviewBody, 'images'>,
  pictures: PictureEntry[],
) {
  const token = await step(new Promise<string>((resolve) => FunNativeUtils.fetchTokenEvents(resolve)));
  if (!token) throw new Error('Nobody is logged in');

  const profile = { ...uploadProfiles.appImage(token), fileName: () => 'image' };
  const images: string[] = [];
  for (const picture of pictures) images.push((await step(uploadPicture(picture, profile))).fileUrl);
  if (phoneOS() === 'android') FunNativeUtils.deleteFolder();

  await ask(ReviewService.createArtComment, { ...review, images }, { mayBeEmpty: true });
}
