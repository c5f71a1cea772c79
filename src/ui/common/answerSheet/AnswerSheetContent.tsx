/*
 * Draws a questionnaire as part of a page or as the card of a popup. The answers live in one
 * `SheetAnswers` object outside React's state, so a change shows only after `redraw`, which also
 * works out anew which questions are visible. A choice goes through `choose`, which can end the
 * questionnaire by itself; otherwise the button commits it.
 */
import { useReducer, useState } from 'react';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { ImageBackground, ScrollView, Text, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import { QuestionGoods } from './QuestionGoods';
import { QuestionInput } from './QuestionInput';
import type { QuestionProps } from './QuestionProps';
import { QuestionSelector } from './QuestionSelector';
import type { AnswerList, AnswerSheetData, OptionId, SurveyOption, SurveyQuestion } from './records';
import { visibleQuestions } from './rules';
import { SheetAnswers } from './SheetAnswers';
import { CloseControl, type PopupTitle, SheetHeader } from './SheetHeader';
import { SubmitButton } from './SubmitButton';
import { defaultStyle } from './styles';

export interface AnswerSheetContentProps {
  data: AnswerSheetData;
  /** Earlier answers. It holds every change at once. */
  answerList?: AnswerList;
  displayForm: 'dialog' | 'page';
  popupTitle?: PopupTitle;
  /** Of the questions, which scroll in a popup. */
  maxContentHeight?: number;
  styles?: StyleOverrides<typeof defaultStyle>;
  /** Closes the popup around it. */
  onClose?: () => void;
}

/** A questionnaire. Its questions show as soon as the options that they depend on are chosen. */
export function AnswerSheetContent(props: AnswerSheetContentProps) {
  const { data, displayForm, popupTitle = {}, maxContentHeight, onClose } = props;
  const mStyles = useStyles(defaultStyle, props.styles);
  // Made once, at the first drawing. Another `data` or `answerList` doesn't reach it, so a
  // different questionnaire needs a newly mounted component.
  const [answers] = useState(() => new SheetAnswers(data, props.answerList ?? {}));
  const [, redraw] = useReducer((drawn: number) => drawn + 1, 0);
  // `choose` and `commit` pass on this very object. That relies on changes being made in place:
  // after a press, a replaced object would leave them with the earlier answers.
  const { answerList } = answers;
  const isPage = displayForm === 'page';
  const hasTitle = popupTitle.afterActionName !== undefined || Boolean(popupTitle.header);

  const commit = () => data.onCommitAction?.(answerList, onClose);

  // In a popup, a radio option with an `act` other than 'input' goes to `onItemAction`. One
  // without an `act` commits at once if the sheet has a single question; with two, it waits for
  // the button. Taking a choice back leaves `chosen` empty and triggers neither.
  const choose = (question: SurveyQuestion, option: SurveyOption, chosen: OptionId[]) => {
    answers.choose(question, option, chosen);
    const isDecided = question.showType === 'radio' && chosen.length > 0;
    const isHandedOver = isDecided && !isPage && !isEmpty(option.act) && option.act !== 'input';
    // Comes before the redraw and the owner's action, so that both work with the answers as handed
    // over.
    if (isHandedOver) answers.handOver(question);
    redraw();
    if (isHandedOver) data.onItemAction?.(option, answerList, () => onClose?.());
    else if (isDecided && isEmpty(option.act) && data.questionList.length === 1) commit();
  };

  // `index` counts visible questions only, so the first and the last place move as questions
  // appear and vanish.
  const visible = visibleQuestions(data.questionList, answerList);
  const questions = visible.map((question, index) => {
    const common: QuestionProps = {
      question,
      answerSheet: data,
      answers,
      displayForm,
      leavesRoom: !isPage && !hasTitle && index === 0,
      mStyles,
      redraw,
    };
    // A key of its own lets a question keep its state when another one appears above it.
    const key = question.uniqueKey;
    switch (question.showType) {
      case 'radio':
      case 'checkbox':
        return (
          <QuestionSelector
            key={key}
            {...common}
            onChange={(option, chosen) => choose(question, option, chosen)}
          />
        );
      case 'input':
        return <QuestionInput key={key} {...common} isLast={index === visible.length - 1} />;
      case 'goodsInfo':
        return isPage ? null : <QuestionGoods key={key} {...common} />;
      default:
        return null;
    }
  });
  const button = <SubmitButton answerSheet={data} answers={answers} mStyles={mStyles} onPress={commit} />;

  // No scroll view here: a page has to scroll the questions itself.
  if (isPage)
    return (
      <View style={[mStyles.pageContentViewStyle, { maxHeight: maxContentHeight }]}>
        {questions}
        {button}
      </View>
    );
  const header = { title: popupTitle, mStyles, onClose };
  // `flexGrow: 0` keeps the list as low as its questions until `maxContentHeight` makes it scroll.
  // The button stands outside it and doesn't scroll away.
  const card = (
    <View style={hasTitle ? mStyles.contentQuestionViewStyle : mStyles.noTitleContentViewStyle}>
      {!hasTitle && <CloseControl {...header} inHeader={false} />}
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={{ flexGrow: 0, maxHeight: maxContentHeight }}
        contentContainerStyle={{ gap: 20 }}
      >
        {questions}
      </ScrollView>
      {button}
    </View>
  );
  // Without a title, the card holds the close control itself, and `questionTips` are not shown.
  if (!hasTitle) return card;
  return (
    <View style={mStyles.contentViewStyle}>
      <SheetHeader {...header} />
      {!isEmpty(data.questionTips) && (
        <ImageBackground
          source={{ uri: data.questionTipsImageUrl ?? imgUrl('question_tip_bg@3x', false) }}
          style={mStyles.contentDescViewStyle}
        >
          <Text style={mStyles.contentDescTextStyle} numberOfLines={1}>
            {data.questionTips}
          </Text>
        </ImageBackground>
      )}
      {card}
    </View>
  );
}
