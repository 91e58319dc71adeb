import { BaseService, type Id } from '@/services';

export interface VoteDesign {
  id: Id;
  title?: string;
  authorName?: string;
  pictureUrl?: string;
  pollNum?: number;
  hasVote?: boolean;
}

export interface DnaVoteInfo {
  dnaCount?: number;
  voteTotalCount?: number;
  startTime?: string;
  endTime?: string;
}

export interface DnaVoteWinnerInfo {
  introduce?: string;
  rule?: string;
  /** The winners are published. */
  openLottery?: boolean;
  list?: { awards?: string; list?: { mobile?: string; name?: string; houseName?: string }[] }[];
  reminder?: string;
}

type PageQuery = { pageSize: number; pageNo: number };
type DesignPage = { list?: VoteDesign[]; pages?: number; pageNum?: number };

export class DnaVoteService extends BaseService {
  static queryDnaVoteTopData = BaseService.operation('/dnaVote/queryDnaVoteTopData')<null, DnaVoteInfo>();
  static queryVoteDnaList = BaseService.operation('/dnaVote/queryVoteDnaList')<PageQuery, DesignPage>();
  static queryDnaRanking = BaseService.operation('/dnaVote/queryDnaRanking')<PageQuery, DesignPage>();
  static doVote = BaseService.operation('/dnaVote/doVote')<{ dnaId: Id }>();
  static queryVoteDnaInfo = BaseService.operation('/dnaVote/queryVoteDnaInfo')<
    { dnaId: Id },
    { detailContent?: string; pictureUrl?: string; hasVote?: boolean }
  >();
  static queryDnaVoteWinnerList = BaseService.operation('/dnaVote/winnerList')<null, DnaVoteWinnerInfo>();
}

declare global {
  interface ServiceCalls {
    DnaVoteService: typeof DnaVoteService;
  }
}
