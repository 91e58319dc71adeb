import type { ChosenPicture } from '@/component/camera/PhotoGrid';

export const levels = ['很不满意', '不满意', '一般', '满意', '很满意'];
export const maxLength = 120;
export const NO_TEXT = '请先输入内容';
const NO_PICTURE = '请先上传图片';

interface ReviewForm {
  stars: number;
  text: string;
  pictures: ChosenPicture[];
  /** Also post it to show-my-home. */
  isShared: boolean;
}

export const emptyForm: ReviewForm = { stars: levels.length, text: '', pictures: [], isShared: false };

/** Why the review can't be shared as it is. */
export function sharingFault({ text, pictures }: ReviewForm): string | undefined {
  if (!pictures.length) return NO_PICTURE;
  return text ? undefined : NO_TEXT;
}

export function changeForm(form: ReviewForm, change: Partial<ReviewForm>): ReviewForm {
  const next = { ...form, ...change };
  return { ...next, isShared: next.isShared && !sharingFault(next) };
}
