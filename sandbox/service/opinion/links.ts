/*
 * Lists sample links into the request pages; those that name an order use the seeded order
 * 10013633 and solution 3042, so the ids must match the seeds.
 */
import { jsonLink, type SampleLinks } from '../sampleLinks';

const staff = { userId: '1001', createUserId: '9001', source: '2' };
const subject = { ...staff, solutionId: '3042', orderNum: '10013633' };
const solutionData = {
  solutionName: '森林晨光',
  solutionStyleName: '北欧风情',
  solutionTypeName: '全屋方案',
  solutionImage: 'picture://room/nordic-living-36',
};
/**
 * Decoding undoes the escapes of `URLSearchParams` and leaves Chinese text and `://` readable, but
 * a value containing `&` would split into two parameters.
 */
const link = (route: string, query: Record<string, string>) =>
  `rn://decoration/${route}?${decodeURIComponent(String(new URLSearchParams(query)))}` as const;

export const links = (origin: string): SampleLinks =>
  [
    link('CommitSolutionRequestPage', staff),
    jsonLink('decoration/RequestListPage', { ...subject, solutionData }),
    link('EditRequestPage', subject),
    link('WebCommitSolutionRequestPage', staff),
    link('WebRequestListPage', {
      ...subject,
      ...solutionData,
      solutionImage: `${origin}/pictures/room/nordic-living`,
      directOpen: '1',
    }),
    link('WebEditRequestPage', { ...subject, directOpen: '1' }),
    link('WebRequestDetailPage', { ...subject, programOpinionId: '6102', directOpen: '1' }),
  ].map((address) => ({ link: address, app: 'orlin' }));
