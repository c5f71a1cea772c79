/*
 * Decides from the answers so far which questions show, whether the sheet can be committed, and
 * which answers have to go because their question is hidden. A condition is text such as "({q1}
 * contains 3) or ({q1} contains 4)"; it is cut at each "and", the pieces at each "or", and what is
 * left is looked up in the answer list. The checks read that list, while the two delete functions
 * change it and the caller's second record in place.
 */
import { isEmpty, same } from '#/platform/functions';
import type { AnswerList, OptionExtAnswer, OptionId, SurveyOption, SurveyQuestion } from './records';

function isChosen(answerList: AnswerList, condition: string) {
  // Splitting eats the inner parentheses, so a piece may arrive as "({q1} contains 3" or "{order}
  // contains 9)"; the pattern takes both. Anything else, such as "=", leaves key and id undefined
  // and counts as not chosen.
  const [, key, id] = condition.match(/\{([^}]*)\}\s*contains\s+([^()]*?)\s*\)?\s*$/) ?? [];
  const chosen: readonly unknown[] = answerList[key]?.questionOptionIds ?? [];
  return chosen.some(option => same(option, id));
}

/** A key may hold these words as well, so they only count between parentheses. */
const splitAt = (word: 'and' | 'or', condition: string) =>
  condition.split(new RegExp(`\\)\\s*${word}\\s*\\(`));

export const checkOr = (answerList: AnswerList, conditions: readonly string[]) =>
  conditions.some(condition => isChosen(answerList, condition));

/**
 * Cutting at "and" first and at "or" inside each piece is what makes "or" bind tighter. Swapping
 * the two would change the meaning of mixed conditions.
 */
export const checkAnd = (answerList: AnswerList, conditions: readonly string[]) =>
  conditions.every(condition => checkOr(answerList, splitAt('or', condition)));

export const checkVisibleIf = (answerList: AnswerList, visibleIf: string) =>
  checkAnd(answerList, splitAt('and', visibleIf));

export const visibleQuestions = (questionList: readonly SurveyQuestion[], answerList: AnswerList) =>
  questionList.filter(
    ({ visibleIf }) => isEmpty(visibleIf) || checkVisibleIf(answerList, visibleIf as string),
  );

function isFilled({ whetherRequired, act, actText }: OptionExtAnswer) {
  // The flag can be a number or text, so '0' also means optional.
  if (!whetherRequired || same(whetherRequired, 0)) return true;
  // Of a range the upper end must be there.
  return act === 'range' ? /,./.test(actText) : !isEmpty(actText);
}

/** Whether every question that shows is answered, with all that its options require. */
export const checkButtonEnable = (questionList: readonly SurveyQuestion[], answerList: AnswerList) =>
  visibleQuestions(questionList, answerList).every(({ uniqueKey }) => {
    const answer = answerList[uniqueKey];
    // Having an entry is what counts as answered; the option ids are not read here. Without a list
    // of texts there is nothing more to fill in.
    return answer && (!Array.isArray(answer.answerText) || answer.answerText.every(isFilled));
  });

/**
 * The result follows the order of the ids, not of the options, and an id that no option has adds
 * nothing.
 */
export const chosenOptions = (options: readonly SurveyOption[] = [], ids: readonly unknown[] = []) =>
  ids.flatMap(id => options.filter(option => same(option.id, id)));

/** The chosen options that ask for more. */
export const checkSelectAction = (options?: readonly SurveyOption[], ids?: readonly unknown[]) =>
  chosenOptions(options, ids).filter(({ act }) => !isEmpty(act));

export const checkHasAction = (options?: readonly SurveyOption[], ids?: readonly unknown[]) =>
  checkSelectAction(options, ids).length > 0;

/**
 * Takes away the answers to hidden questions of some kinds, and what was chosen or typed there. That may hide further
 * questions.
 */
function deleteHidden<Shown>(
  showTypes: readonly string[],
  questionList: readonly SurveyQuestion[],
  answerList: AnswerList,
  shown: Record<string, Shown>,
  nothing: () => Shown,
) {
  const visible = visibleQuestions(questionList, answerList);
  // Asking for an existing entry is what ends the recursion: each further round has removed at
  // least one, while the hidden questions themselves stay in the list.
  const hidden = questionList.filter(
    question =>
      showTypes.includes(question.showType) &&
      question.uniqueKey in answerList &&
      !visible.includes(question),
  );
  for (const { uniqueKey } of hidden) {
    delete answerList[uniqueKey];
    // A new value for each question, so that two of them do not share one array.
    shown[uniqueKey] = nothing();
  }
  // Visibility was worked out before the deletions. If q2 depended on q1 and q3 on q2, losing the
  // answer to q2 hides q3 in the next round.
  if (hidden.length) deleteHidden(showTypes, questionList, answerList, shown, nothing);
}

/**
 * An input question that this hides keeps its answer until deleteInputInVisibleAnswer runs.
 */
export const deleteSelectorInVisibleAnswer = (
  questionList: readonly SurveyQuestion[],
  answerList: AnswerList,
  checkSelect: Record<string, OptionId[]>,
) => deleteHidden(['radio', 'checkbox'], questionList, answerList, checkSelect, () => []);

export const deleteInputInVisibleAnswer = (
  questionList: readonly SurveyQuestion[],
  answerList: AnswerList,
  editObject: Record<string, string>,
) => deleteHidden(['input'], questionList, answerList, editObject, () => '');
