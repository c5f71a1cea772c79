import type { ReactNode } from 'react';
import { CellRow } from '../display/CellRow';
import { Form, validTextOnChange } from '../forms';
import { Platform } from '../primitives';
import { AnswerText } from './AnswerText';
import type { QuestionProps } from './QuestionProps';
import { RangeInput } from './RangeInput';
import type { SurveyOption } from './records';

/** What a chosen option asks for. */
export function OptionExtendView({ option, ...props }: QuestionProps & { option: SurveyOption }) {
  const { question, answerSheet, answers, displayForm, mStyles, redraw } = props;
  const { maxLength, rangeDesc, placeHolder } = option.optionExt ?? {};
  const limit = maxLength || 50;
  const text = answers.textOf(question, option);
  const save = (entered = '') => {
    answers.saveAnswerText(question, option, entered);
    redraw();
  };
  const field = { value: text, placeholder: placeHolder || '请输入', maxLength: limit };

  const content = (): ReactNode => {
    if (option.act === 'input') {
      // On iPhones a change of the text would disturb the words that are being composed.
      const valid = (typed: string) =>
        Platform.OS === 'android'
          ? validTextOnChange({ text: typed, inputType: 'chinese', maxLength: limit })
          : typed;
      return <AnswerText {...field} onChange={typed => save(valid(typed))} />;
    }
    if (option.act === 'range')
      return (
        <RangeInput {...field} label={rangeDesc || '请输入'} style={mStyles.rangeTextInput} onChange={save} />
      );
    // In a popup the caller goes on with a single choice.
    if (displayForm === 'dialog' && question.showType === 'radio') return null;
    if (option.act === 'calendar')
      return (
        <CellRow
          title="日期选择"
          arrow
          arrowText={text || '请选择'}
          style={{ paddingHorizontal: 0 }}
          onPress={() => answerSheet.onItemAction?.(option, answers.answerList, save)}
        />
      );
    const draw = option.act === 'camera' ? answerSheet.actionCamera : answerSheet.actionView;
    return draw?.(option, save);
  };

  const drawn = content();
  if (!drawn) return null;
  return (
    <Form.Card
      title={option.optionName}
      showLine={false}
      showTag={false}
      style={mStyles.formCard}
      titleStyle={mStyles.formCardTitle}
    >
      {drawn}
    </Form.Card>
  );
}
