import { BaseService, type Id } from '@/services';
import { MainFrameService } from '../mainFrame/MainFrameService';
import type { Question, Questionnaire } from './questionnaire';

export interface PhoneProof {
  mobile: string;
  authCode: string;
}

interface SurveyCommit extends Partial<PhoneProof> {
  investigateId: Id | [];
  investigateName: string | [];
  selectedQuestions: Question[];
  orderId?: Id;
  /** 1 in the app, 2 in the web build. */
  channel: 1 | 2;
  /** Seconds. */
  consumeTime: number;
}

export class InvestigateService extends BaseService {
  /** Succeeds without a payload once the questionnaire no longer collects answers. */
  static queryDraftList = BaseService.operation('/investigate/queryInvestigateInfo')<
    { investigateId: Id },
    Questionnaire
  >();
  static commitInvestigate = BaseService.operation('/investigate/commitInvestigate')<SurveyCommit>();
  static sendSmsCode = MainFrameService.sendSmsCode;
}

declare global {
  interface ServiceCalls {
    InvestigateService: typeof InvestigateService;
  }
}
