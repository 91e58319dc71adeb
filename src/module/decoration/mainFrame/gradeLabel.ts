import { DecorationHomeImages } from '../res/DecorationHomeImages';
import { HomeFrameConst } from './HomeFrameConst';

const { gold, platinum, diamond } = HomeFrameConst.GRADE_ID;

const labels: Record<number, number> = {
  [gold]: DecorationHomeImages.vip_gold_label,
  [platinum]: DecorationHomeImages.vip_platinum_label,
  [diamond]: DecorationHomeImages.vip_diamond_label,
};

/** The picture that names a member grade. */
export const gradeLabel = (gradeId?: number | null): number | undefined => labels[gradeId ?? 0];
