import type { ResponseEnvelope } from 'pre_box';
import { HttpUtil } from '@/services';
import { DecorateUrlConst } from '../decorate/DecorateUrlConst';

export interface RatioPicture {
  url?: string;
  /** Height divided by width. */
  proportion?: number;
}

export interface SizedPicture {
  url?: string;
  width?: number;
  height?: number;
}

export interface Story {
  resourceUrl: string;
  resourceName: string;
  coverImage: string;
  proportion?: number;
  /** Address of a small picture with the place and size of the home. */
  label?: string;
}

/** Films with a picture above and one below them. */
export interface StoryInfo {
  topImage?: RatioPicture | null;
  resourceList?: Story[] | null;
  bottomImage?: RatioPicture | null;
}

export interface ProcessStep {
  images?: string[];
  nodeName?: string;
  /** Lines, with "#" between them. */
  copyWriter?: string;
  attachCopyWriter?: string;
  /** 2: the words stand at the right edge. */
  textStyle?: number;
}

export interface ProcessInfo {
  cover?: { images?: string[] } | null;
  nodeList?: ProcessStep[] | null;
}

export interface CampaignButton {
  buttonImgUrl?: string;
  width?: number;
  height?: number;
  isNeedToken?: boolean;
  buttonOpenUrlForApp?: string;
}

export interface CompareAdInfo {
  title?: string;
  subTitle?: string;
  icon?: string;
  imgList?: SizedPicture[] | null;
  buttonInfo?: CampaignButton | null;
}

export interface TemplateInfo {
  pageTitle?: string;
  pageContent?: { imgList?: SizedPicture[] | null } | null;
  buttonInfo?: CampaignButton | null;
  shareTitle?: string;
  shareSubTitle?: string;
  shareIcon?: string;
}

export type Ask<Info> = () => Promise<ResponseEnvelope<Info>>;

const ask =
  <Info, Params extends object = object>(name: keyof typeof DecorateUrlConst) =>
  (params?: Params) =>
    HttpUtil.post<Info>(DecorateUrlConst[name], params ?? {});

/** What marketing puts on the pages about the service. */
export const InfoService = {
  queryAboutUs: ask<{ imageList?: RatioPicture[] | null }>('QUERY_ABOUT_US'),
  queryProductService: ask<StoryInfo>('QUERY_PRODUCT_SERVICE'),
  queryUserStory: ask<StoryInfo>('QUERY_USER_STORY'),
  queryServiceProcess: ask<ProcessInfo>('QUERY_SERVICE_PROCESS'),
  queryCompareAdInfo: ask<CompareAdInfo, { id: unknown }>('QUERY_COMPAREAD_INFO'),
  queryTemplateAdInfo: ask<TemplateInfo, { id: unknown }>('QUERY_TEMPLATE_INFO'),
};
