/*
 * Builds the sample questionnaires from short rows of type, subject and labels. Ids are derived
 * from positions, so inserting or moving a row or label changes the ids after it.
 */
import type { Question } from '@/module/decoration/survey/questionnaire';

const OTHER = '其他';
const [FILL_IN, SINGLE, MULTIPLE] = [1, 2, 3];

/**
 * The labels are one string with spaces between them, so no label may contain a space itself.
 */
type Row = [type: number, subject: string, labels?: string];

function questionnaire(id: number, name: string, rows: Row[]) {
  const questionList = rows.map(([type, subject, labels = ''], index): Question => {
    // The third question of questionnaire 2 is 203 and its answers start at 2030. More than ten
    // labels would run into the ids of the next question.
    const questionId = id * 100 + index + 1;
    const answerList = labels.split(' ').map((label, place) => ({
      id: questionId * 10 + place,
      questionId,
      ...(type === FILL_IN || label === OTHER
        ? { type: 1, answer: '', otherAnswer: label }
        : { type: 2, answer: label, otherAnswer: '' }),
    }));
    // Only single-choice questions are marked as compulsory.
    return { id: questionId, subject, type, isMust: type === SINGLE, answerList, selectedAnswers: [] };
  });
  return { id, name, questionList };
}

export const questionnaires = [
  questionnaire(1, '全屋置家服务调研', [
    [SINGLE, '你是从哪里了解到Tavora的？', '售楼处 朋友推荐 小区活动 其他'],
    [MULTIPLE, '选择我们时，你最看重什么？（可多选）', '价格透明 设计效果 拎包入住 环保材料 其他'],
    [SINGLE, '设计方案符合你的期待吗？', '超出期待 基本符合 还有差距'],
    [MULTIPLE, '家里哪些空间最需要改善？（可多选）', '客厅 卧室 厨房 卫生间'],
    [SINGLE, '你愿意把我们推荐给朋友吗？', '非常愿意 看情况 暂时不会'],
    [FILL_IN, '你还有哪些建议想告诉我们？'],
  ]),
  questionnaire(2, '入住回访', [
    [SINGLE, '新家是按约定的时间交付的吗？', '提前交付 准时交付 有所延期'],
    [MULTIPLE, '入住后遇到过哪些问题？（可多选）', '墙面开裂 五金松动 家具异味 其他'],
    [FILL_IN, '新家里你最喜欢哪个角落？'],
  ]),
];
