import { isEmpty, same } from '#/platform/functions';
import type {
  AnswerList,
  AnswerSheetData,
  OptionExtAnswer,
  OptionId,
  QuestionAnswer,
  SurveyOption,
  SurveyQuestion,
} from './records';
import {
  checkButtonEnable,
  checkSelectAction,
  chosenOptions,
  deleteInputInVisibleAnswer,
  deleteSelectorInVisibleAnswer,
  visibleQuestions,
} from './rules';

/** What every answer tells of its question. */
const about = ({ surveyId, strategyId, uniqueKey, question }: SurveyQuestion) => ({
  surveyId,
  strategyId,
  questionId: uniqueKey,
  question,
});

/** What was entered for an option, beginning with what an earlier answer holds. */
function extensionOf({ id, act = '', optionExt }: SurveyOption, earlier: QuestionAnswer | undefined) {
  const entered = Array.isArray(earlier?.answerText) ? earlier.answerText : [];
  return (
    entered.find(({ optionId }) => same(optionId, id)) ?? {
      optionId: id,
      act,
      whetherRequired: optionExt?.whetherRequired || false,
      actText: '',
    }
  );
}

const isChoice = ({ showType }: SurveyQuestion) => showType === 'radio' || showType === 'checkbox';
const asksForGoods = ({ showType }: SurveyQuestion) => showType === 'goodsInfo';

/**
 * What has been answered, and what the questions show of it, by the keys of the questions. The caller's own
 * `answerList` holds every change at once.
 */
export class SheetAnswers {
  readonly checkSelect: Record<string, OptionId[]> = {};
  readonly editObject: Record<string, string> = {};
  readonly goodCheckSelect: Record<string, boolean[]> = {};
  /** Of all options that ask for more, chosen or not. */
  private readonly checkInput: Record<string, OptionExtAnswer[]> = {};
  /** Earlier answers alone don't wake it. */
  buttonEnable: boolean;

  constructor(
    private readonly data: AnswerSheetData,
    readonly answerList: AnswerList,
  ) {
    const { questionList } = data;
    for (const question of questionList) {
      const { uniqueKey, questionOptionResponse: options = [], aggregation = [] } = question;
      if (isChoice(question)) {
        const earlier = answerList[uniqueKey];
        this.checkSelect[uniqueKey] = chosenOptions(options, earlier?.questionOptionIds).map(({ id }) => id);
        this.checkInput[uniqueKey] = options
          .filter(({ act }) => !isEmpty(act))
          .map(option => extensionOf(option, earlier));
      } else if (asksForGoods(question)) {
        this.goodCheckSelect[uniqueKey] = aggregation.map(() => false);
      }
    }
    this.answerGoods();
    this.buttonEnable = questionList.length === 1 && asksForGoods(questionList[0]);
  }

  choose(question: SurveyQuestion, option: SurveyOption, chosen: OptionId[]) {
    const { uniqueKey } = question;
    const extension = this.extension(question, option);
    if (extension && !chosen.includes(option.id)) extension.actText = '';
    this.checkSelect[uniqueKey] = chosen;
    if (chosen.length === 0) delete this.answerList[uniqueKey];
    else {
      this.answerList[uniqueKey] = {
        questionOptionIds: chosen,
        ...about(question),
        answerText: this.extensionsOf(question, chosen),
        ...this.additional(question),
      };
    }
    this.settle();
  }

  type(question: SurveyQuestion, text: string) {
    const { uniqueKey } = question;
    this.editObject[uniqueKey] = isEmpty(text) ? '' : text;
    if (isEmpty(text)) delete this.answerList[uniqueKey];
    else this.answerList[uniqueKey] = { answerText: text, ...about(question), ...this.additional(question) };
    this.settle();
  }

  /** Keeps what was entered for an option. */
  saveAnswerText(question: SurveyQuestion, option: SurveyOption, text: string) {
    const extension = this.extension(question, option);
    if (extension) extension.actText = text;
    const answer = this.answerList[question.uniqueKey];
    if (answer) answer.answerText = this.extensionsOf(question, answer.questionOptionIds);
    this.settle();
  }

  toggleGoods({ uniqueKey }: SurveyQuestion, place: number) {
    const flags = this.goodCheckSelect[uniqueKey];
    flags[place] = !flags[place];
  }

  /** The caller goes on with the answer, so the sheet shows no choice and can't commit it. */
  handOver({ uniqueKey }: SurveyQuestion) {
    this.checkSelect[uniqueKey] = [];
    this.buttonEnable = false;
  }

  textOf = (question: SurveyQuestion, option: SurveyOption) =>
    this.extension(question, option)?.actText ?? '';

  private extension = ({ uniqueKey }: SurveyQuestion, { id }: SurveyOption) =>
    this.checkInput[uniqueKey].find(({ optionId }) => same(optionId, id));

  private extensionsOf(question: SurveyQuestion, chosen?: readonly unknown[]) {
    const extensions = checkSelectAction(question.questionOptionResponse, chosen).flatMap(
      option => this.extension(question, option) ?? [],
    );
    return extensions.length ? extensions : '';
  }

  private additional(question: SurveyQuestion) {
    const key = this.data.dynamicQuestionAdditionalInfoKey;
    return key && { answerExt: JSON.stringify({ [key]: question[key as keyof SurveyQuestion] }) };
  }

  /** Goods may be left unchosen, so their questions count as answered as soon as they show. */
  private answerGoods() {
    const { questionList } = this.data;
    const visible = visibleQuestions(questionList, this.answerList);
    for (const question of questionList.filter(asksForGoods)) {
      const { uniqueKey } = question;
      if (visible.includes(question))
        this.answerList[uniqueKey] = {
          questionOptionIds: this.goodCheckSelect[uniqueKey],
          ...about(question),
        };
      else delete this.answerList[uniqueKey];
    }
  }

  private settle() {
    const { questionList } = this.data;
    deleteSelectorInVisibleAnswer(questionList, this.answerList, this.checkSelect);
    deleteInputInVisibleAnswer(questionList, this.answerList, this.editObject);
    this.answerGoods();
    this.buttonEnable = checkButtonEnable(questionList, this.answerList);
  }
}
