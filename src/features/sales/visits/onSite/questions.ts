import { KZModal } from '#/common-components/sales/KZModal';
import type { SalesAnswer } from '#/common-components/sales/popUpAnswerSheet';
import { getImageUrl } from '#/common-components/sales/StaticIcon';
import { callsOf } from '#/shell/sales/feature';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { visitOperations } from '../operations';
import type { VisitQuestions } from '../records';

const { getAnswerSheetData, answerSubmit } = callsOf(visitOperations);

const scene = { scenePage: 'crmVisit', sceneKey: 'crmSales' };
const clicks = salesClickIds.visitQuestions;

type Report = (virtualPage: string, id: number, params?: Record<string, unknown>) => void;

/** Gives the answers, or nothing when the salesperson closes the questionnaire. */
const answersTo = ({ questionList = [], questionTips, isShowCloseBt }: VisitQuestions) =>
  new Promise<SalesAnswer[] | undefined>(resolve =>
    KZModal.popUpAnswerSheet({
      showCloseBtn: Number(isShowCloseBt) === 1,
      rightAction: () => resolve(undefined),
      data: {
        questionList,
        questionTips,
        questionTipsImageUrl: getImageUrl('question_tips_bg'),
        afterActionName: '拜访完成',
        commitText: '提交',
        onCommitAction: answers => resolve(Object.values(answers)),
      },
    }),
  );

/** Asks what the service wants to know after a visit; tells whether something was answered. Rejects when it refuses. */
export async function askAfterVisit(companyId: string, report: Report) {
  const about = { researchObjId: companyId, researchObjType: 1 };
  const questions = await getAnswerSheetData({ ...about, ...scene, sceneAction: 'submit' });
  if (!questions.questionList?.length) return false;
  const answerList = await answersTo(questions);
  if (!answerList) {
    report('ViewVirtualStore', clicks.closeView);
    return false;
  }
  report('ViewVirtualStore', clicks.commitCollection, { answer_list: answerList });
  await answerSubmit({ ...about, ...scene, operatorType: 2, answerList });
  return true;
}
