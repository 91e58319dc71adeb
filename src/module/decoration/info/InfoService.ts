import { HttpUtil, type Id } from '@/services';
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
interface StoryInfo {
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

interface CompareAdInfo {
  title?: string;
  subTitle?: string;
  icon?: string;
  imgList?: SizedPicture[] | null;
  buttonInfo?: CampaignButton | null;
}

interface TemplateInfo {
  pageTitle?: string;
  pageContent?: { imgList?: SizedPicture[] | null } | null;
  buttonInfo?: CampaignButton | null;
  shareTitle?: string;
  shareSubTitle?: string;
  shareIcon?: string;
}

const { paths } = DecorateUrlConst;

/** What marketing puts on the pages about the service. */
export const InfoService = {
  queryAboutUs: HttpUtil.operation(paths.QUERY_ABOUT_US)<null, { imageList?: RatioPicture[] | null }>(),
  queryProductService: HttpUtil.operation(paths.QUERY_PRODUCT_SERVICE)<null, StoryInfo>(),
  queryUserStory: HttpUtil.operation(paths.QUERY_USER_STORY)<null, StoryInfo>(),
  queryServiceProcess: HttpUtil.operation(paths.QUERY_SERVICE_PROCESS)<null, ProcessInfo>(),
  queryCompareAdInfo: HttpUtil.operation(paths.QUERY_COMPAREAD_INFO)<{ id?: Id }, CompareAdInfo>(),
  queryTemplateAdInfo: HttpUtil.operation(paths.QUERY_TEMPLATE_INFO)<{ id?: Id }, TemplateInfo>(),
};

declare global {
  interface ServiceCalls {
    InfoService: typeof InfoService;
  }
}
