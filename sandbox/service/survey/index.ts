/*
 * Hands out questionnaires and takes in one set of answers per questionnaire, order and phone
 * number. Answers from the web prove their phone number by a text message code, while others count
 * under the signed-in user's number. Staff can suspend the surveys, which empties the query's
 * answer and refuses submissions.
 */
import { verifySms } from '../account/sms';
import { number, Refusal, reply, text } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { askedOrder } from '../order/orders';
import type { StaffActions } from '../staffActions';
import { worldPart } from '../World';
import { questionnaires } from './questionnaires';

const WEB = 2;

const surveys = worldPart(() => ({
  isSuspended: false,
  /** By questionnaire, order and phone number. */
  answers: new Map<string, unknown[]>(),
}));

/**
 * Used by both handlers, so a submission for an unknown questionnaire is refused just like a
 * query.
 */
function askedQuestionnaire(id: unknown) {
  const found = questionnaires.find((candidate) => candidate.id === number(id));
  if (!found) throw new Refusal('问卷不存在');
  return found;
}

const handlers: Handlers = {
  '/investigate/queryInvestigateInfo': ({ investigateId }, { world }) =>
    surveys(world).isSuspended ? reply({}) : askedQuestionnaire(investigateId),

  '/investigate/commitInvestigate': (body, call) => {
    const { isSuspended, answers } = surveys(call.world);
    const { id } = askedQuestionnaire(body.investigateId);
    const isWeb = number(body.channel) === WEB;
    // On the web the number comes from the request, and so it has to pass the code check below
    // before it counts.
    const mobile = isWeb ? text(body.mobile) : call.user.mobile;
    const questions = body.selectedQuestions;
    if (isSuspended) throw new Refusal('问卷已暂停回收');
    // One answered question is enough. A list whose selectedAnswers are all empty is refused like
    // a missing one.
    if (!Array.isArray(questions) || !questions.some((question) => question?.selectedAnswers?.length)) {
      throw new Refusal('请至少回答一道题');
    }
    // The code is checked before the duplicate test, so a web request learns whether a number has
    // already answered only with a valid code. Otherwise askedOrder is called just for its
    // refusal; its result is not used.
    if (isWeb) verifySms(call.world, { mobile, kind: 'survey' }, body.authCode);
    else if (body.orderId) askedOrder(call, body.orderId);

    // The parts are joined by commas, as in 1,10012987 and then the number. The same person may
    // thus answer again for another order or questionnaire.
    const key = [id, text(body.orderId), mobile].join();
    if (answers.has(key)) throw new Refusal('你已经提交过这份问卷了');
    answers.set(key, questions);
  },
};

const staffActions: StaffActions = ({ world }) => {
  const state = surveys(world);
  const run = () => {
    state.isSuspended = !state.isSuspended;
  };
  return [{ label: 'Questionnaires are suspended', isOn: state.isSuspended, run }];
};

const allows = ['never ends loading'];

export default feature({
  handlers,
  staffActions,
  links: [
    { link: 'rn://decoration/QuestionSurveyPage?orderId=10012987&investigateId=1', allows },
    { link: 'rn://decoration/WebQuestionSurveyPage?orderId=10012987&investigateId=2', allows },
  ],
});
