import type { AnswerSheetData, SurveyQuestion } from './records';
import type { SheetAnswers } from './SheetAnswers';
import type { SheetStyles } from './styles';

/** What every kind of question is drawn from. */
export interface QuestionProps {
  question: SurveyQuestion;
  answerSheet: AnswerSheetData;
  answers: SheetAnswers;
  displayForm: 'dialog' | 'page';
  /** For the close mark beside the question. */
  leavesRoom: boolean;
  mStyles: SheetStyles;
  /** Draws the sheet again after a change of the answers. */
  redraw: () => void;
}
