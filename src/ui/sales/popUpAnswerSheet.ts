import type { ReactNode } from 'react';
import { type AnswerSheetOptions, popUpAnswerSheet as popUp } from '../common/answerSheet/popUpAnswerSheet';
import type { OptionId } from '../common/answerSheet/records';
import type { PopupTitle } from '../common/answerSheet/SheetHeader';
import { mergeStyles } from '../common/theme/mergeStyles';

/** A choice of one or several options. */
export interface SalesQuestion {
  id: OptionId;
  question?: string;
  showType: 'radio' | 'checkbox' | (string & {});
  surveyId?: OptionId;
  questionOptionResponse?: readonly {
    id: OptionId;
    optionName: string;
    /** What the page asks for when this is the answer, such as "calendar". */
    act?: string;
  }[];
}

export interface SalesAnswer {
  questionOptionIds: OptionId[];
  surveyId?: OptionId;
  questionId: OptionId;
  question?: string;
}

interface SalesAnswerSheetOptions
  extends Pick<AnswerSheetOptions, 'maxContentHeight' | 'styles' | 'maskClosable'>,
    Omit<PopupTitle, 'afterActionName'> {
  data: {
    questionList: readonly SalesQuestion[];
    /** The sheet's title. */
    afterActionName?: string;
    commitText?: string;
    questionTips?: string;
    questionTipsImageUrl?: string;
  };
  content?: ReactNode;
}

/** Any other question isn't drawn, and keeps the sheet from being committed. */
const isChoice = ({ showType }: SalesQuestion) => showType === 'radio' || showType === 'checkbox';

const salesStyles = {
  header: { height: 67 },
  // Six characters still stand on one line of a small phone.
  optionStyle: { minHeight: 40, paddingHorizontal: 2 },
};

/**
 * The questionnaire of the sales apps, which asks for choices only. Gives the answers by the ids of their questions, or
 * nothing when the sheet is closed without them.
 */
export async function popUpAnswerSheet(options: SalesAnswerSheetOptions) {
  const { data, header, left, right, rightAction, styles, ...rest } = options;
  const { questionList, afterActionName = '', ...texts } = data;
  // Nobody is held by a question that he doesn't see.
  const showCloseBtn = options.showCloseBtn || !questionList.every(isChoice);
  let answerList: Record<OptionId, SalesAnswer> | undefined;
  await popUp({
    ...rest,
    popupType: 'bottom',
    isRequired: options.showCloseBtn === false && !showCloseBtn,
    styles: mergeStyles(salesStyles, styles),
    popupTitle: { afterActionName, header, left, right, showCloseBtn, rightAction },
    data: {
      ...texts,
      questionList: questionList.map(asked => ({
        uniqueKey: String(asked.id),
        question: asked.question,
        showType: isChoice(asked) ? asked.showType : '',
        surveyId: asked.surveyId,
        // What an option asks for is the page's work, after the sheet.
        questionOptionResponse: asked.questionOptionResponse?.map(option => ({
          id: option.id,
          optionName: option.optionName,
        })),
      })),
      onCommitAction(answers, close) {
        answerList = {};
        for (const { id, question, surveyId } of questionList) {
          const chosen = answers[id]?.questionOptionIds as OptionId[] | undefined;
          if (chosen) answerList[id] = { questionOptionIds: chosen, surveyId, questionId: id, question };
        }
        close?.();
      },
    },
  });
  return answerList;
}
