import { isYes } from '#/platform/numbers';
import { callsOf } from '#/shell/sales/feature';
import { salesSpms } from '#/telemetry/sales/salesSpms';
import { KZModal } from '#/ui/sales/KZModal';
import type { SalesAnswer } from '#/ui/sales/popUpAnswerSheet';
import { getImageUrl } from '#/ui/sales/StaticIcon';
import { visitOperations } from '../operations';
import type { VisitQuestions } from '../records';
import { askPeriod } from './askPeriod';
import { trySending } from './trySending';

const { getAnswerSheetData, answerSubmit } = callsOf(visitOperations);

const scene = { scenePage: 'crmVisit', sceneKey: 'crmSales' };
const clicks = salesSpms.dCollection;

type Report = (virtualPage: string, id: number, params?: Record<string, unknown>) => void;

/** Gives the answers, or nothing when the salesperson closes the questionnaire. */
async function answersTo({ questionList = [], questionTips, isShowCloseBt }: VisitQuestions) {
  const answers = await KZModal.popUpAnswerSheet({
    showCloseBtn: isYes(isShowCloseBt),
    data: {
      questionList,
      questionTips,
      questionTipsImageUrl: getImageUrl('question_tips_bg'),
      afterActionName: '拜访完成',
      commitText: '提交',
    },
  });
  return answers && Object.values(answers);
}

/** A single answer can ask for a period. */
function asksForPeriod({ questionList = [] }: VisitQuestions, answers: readonly SalesAnswer[]) {
  const [{ questionId, questionOptionIds }] = answers;
  const question = questionList.find(({ id }) => id === questionId);
  const isSingle = answers.length === 1 && questionOptionIds.length === 1 && question?.showType === 'radio';
  const option = question?.questionOptionResponse?.find(({ id }) => id === questionOptionIds[0]);
  return isSingle && option?.act === 'calendar';
}

/** Asks what the service wants to know after a visit; tells whether all was answered. Rejects when it doesn't tell that. */
export async function askAfterVisit(companyId: string, report: Report) {
  const about = { researchObjId: companyId, researchObjType: 1 };
  const questions = await getAnswerSheetData({ ...about, ...scene, sceneAction: 'submit' });
  if (!questions.questionList?.length) return false;
  const answers = await answersTo(questions);
  if (!answers) {
    report('ViewVirtualStore', clicks.closeView);
    return false;
  }
  const needsPeriod = asksForPeriod(questions, answers);
  const answerText = needsPeriod ? await askPeriod() : undefined;
  const answerList = answerText ? [{ ...answers[0], answerText }] : answers;
  report('ViewVirtualStore', clicks.commitCollection, { answer_list: answerList });
  const words = {
    failed: '拜访已提交，但问卷还未提交',
    unclear: '拜访已提交，问卷可能已提交成功',
    yes: '重新提交问卷',
    no: '不再提交',
  };
  const request = { ...about, ...scene, operatorType: 2, answerList } as const;
  const sent = await trySending(() => answerSubmit(request), words);
  return sent !== undefined && (!needsPeriod || answerText !== undefined);
}
