import { encrypt } from '@/component/common/utils/DesUtil';
import { readJson } from '@/component/common/utils/readJson';
import { ShareUtils } from '@/component/common/utils/ShareUtils';
import { ApiConfigs, FunNativeUtils, type Id, phoneNumberOf, type UserInfo } from '@/services';
import type { Solution } from '../../decorate/types';
import { staticPicture } from '../../info/staticPicture';
import type { SolutionDetailParams } from '../SolutionDetailParams';
import type { SolutionPage } from './useSolutionPage';

type Fields = Record<string, Id | boolean | undefined>;

const linkOf = (fields: Fields) =>
  `${ApiConfigs.hostweb}/program?${Object.entries(fields)
    .flatMap(([name, value]) => (value === undefined ? [] : `${name}=${value}`))
    .join('&')}`;

const cipher = (value?: Id) => encrypt(String(value ?? ''));
const plain = (value?: Id | boolean) => encodeURIComponent(value ?? '');

const hasStaffSharer = (params: SolutionDetailParams) =>
  params.morvel_userName && params.morvel_tessikUserId && params.morvel_app;

async function encipheredLink({ params, state, isExperience }: SolutionPage): Promise<string> {
  const json = await new Promise<string>((resolve) => FunNativeUtils.queryUserInfo('true', resolve));
  const { solutionData, solutionVersionId } = state;
  return linkOf({
    solutionId: cipher(isExperience ? solutionData?.solutionId : params.programId),
    source: 'app',
    solutionVersionId: solutionVersionId ? cipher(solutionVersionId) : undefined,
    ...(hasStaffSharer(params)
      ? {
          morvel_userName: cipher(params.morvel_userName),
          morvel_tessikUserId: cipher(params.morvel_tessikUserId),
          morvel_app: true,
        }
      : { app_userName: cipher(phoneNumberOf(readJson<UserInfo>(json) ?? {})), morvel_app: false }),
    encryption: true,
  });
}

const plainLink = ({ params, state }: SolutionPage): string =>
  linkOf({
    solutionId: plain(params.programId),
    solutionVersionId: state.solutionVersionId || undefined,
    ...(hasStaffSharer(params) && {
      morvel_userName: plain(params.morvel_userName),
      morvel_tessikUserId: plain(params.morvel_tessikUserId),
      morvel_app: plain(params.morvel_app),
    }),
  });

const lastRoomPicture = (solution: Solution | null) =>
  solution?.roomList?.findLast((room) => room.roomPicListNew?.length)?.roomPicListNew?.[0]?.url;

export async function shareSolution(page: SolutionPage, target: number, onShared: () => void): Promise<void> {
  const isFull = page.kind === 'full';
  const link = isFull ? await encipheredLink(page) : plainLink(page);
  const { solutionData } = page.state;
  const content = {
    title: solutionData?.solutionName || '方案',
    desc: 'Kelvra生活为您定制了专属设计方案，一生很长，要住的舒服一点～',
    url: (isFull && lastRoomPicture(solutionData)) || staticPicture('kelvra.jpg'),
  };
  ShareUtils.share(target, link, content, (isShared) => isShared && onShared());
}
