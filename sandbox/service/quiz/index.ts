import { number, Refusal } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { tone } from '../pictures/svg';
import { jsonLink } from '../sampleLinks';
import { questions, type Role, roles } from './questions';

/** The role that most answers point to; of two equal ones the earlier answer wins. */
function analyse(selected: unknown): Role {
  const votes = questions.map(({ answers }, step) => {
    const entry = Array.isArray(selected) && selected.find((other) => number(other?.questionId) === step + 1);
    const answer = answers.find(({ answerId }) => answerId === number(entry?.answerIdList?.[0]));
    if (!answer) throw new Refusal('请答完全部题目');
    return answer.role;
  });
  const count = (role: Role) => votes.filter((vote) => vote === role).length;
  return votes.reduce((best, role) => (count(role) > count(best) ? role : best));
}

const handlers: Handlers = {
  '/characterColor/queryQuestionAnswerList': ({ questionVersion }) => {
    if (number(questionVersion) !== 1) throw new Refusal('题库版本不存在');
    return {
      questionList: questions.map(({ answers, ...question }) => ({
        ...question,
        answerList: answers.map(({ answerId }) => ({ answerId, answerImg: `picture://quiz/${answerId}` })),
      })),
    };
  },
  '/characterColor/addQuestionnaire': ({ selectedAnswerList }) => {
    const role = analyse(selectedAnswerList);
    return { familyBgColor: tone(roles[role].color, 0.78), familyPlaceImg: `picture://quiz/${role}` };
  },
};

const answered = (sourceType: number) => ({
  questionVersion: 1,
  sourceType,
  orderNum: null,
  selectedAnswerList: questions.map(({ answers }, step) => ({
    questionId: step + 1,
    answerIdList: [answers[sourceType - 1].answerId],
  })),
});

/**
 * The analysing bar lasts 201 timer ticks: one second at best, and several where the machine is busy. The page hands in
 * the answers as it opens, so also when it is opened again. After a failure the person begins anew.
 */
const allows = [
  'never ends loading',
  'changed by',
  'recovers by half',
  'sent twice by a double tap: /characterColor/addQuestionnaire',
];

export default feature({
  handlers,
  links: [
    'rn://decoration/ColorAnalysisPage',
    { link: jsonLink('decoration/ColorAnalysisResultPage', answered(1)), allows },
    'rn://decoration/WebColorAnalysisPage',
    { link: jsonLink('decoration/WebColorAnalyzeResultPage', answered(2)), allows },
  ],
});
