import type { ListPart } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { PictureCard } from '@/shared/mall/PictureCard';
import { CardGrid } from '../common/CardGrid';
import { NoData } from '../common/NoData';
import type { Candidate } from '../records';

export const nameOf = ({ worksName, productName }: Candidate) => worksName ?? productName;
export const pictureOf = ({ worksPicUrl, productPicUrl }: Candidate) => worksPicUrl ?? productPicUrl?.[0];

interface CandidateGridProps {
  data: Candidate[];
  header?: ListPart;
  footer?: ListPart;
  onPress(candidate: Candidate): void;
}

export const CandidateGrid = ({ data, header, footer, onPress }: CandidateGridProps) => (
  <CardGrid
    data={data}
    renderCard={(candidate) => (
      <PictureCard
        uri={pictureOf(candidate)}
        name={nameOf(candidate)}
        nameLines={2}
        onPress={() => onPress(candidate)}
      />
    )}
    ListHeaderComponent={header}
    ListFooterComponent={footer}
    ListEmptyComponent={NoData}
    contentContainerStyle={{ paddingBottom: PreDimens.p60 }}
  />
);
