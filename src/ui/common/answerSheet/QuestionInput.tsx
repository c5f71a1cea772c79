import { View } from '../primitives';
import { AnswerText } from './AnswerText';
import { QuestionHead } from './QuestionHead';
import type { QuestionProps } from './QuestionProps';

export function QuestionInput(props: QuestionProps & { isLast: boolean }) {
  const { question, answers, displayForm, isLast, mStyles, redraw } = props;
  const isPage = displayForm === 'page';
  return (
    <View style={isPage && mStyles.pageSelectorViewStyle}>
      <QuestionHead {...props} />
      <AnswerText
        value={answers.editObject[question.uniqueKey] ?? ''}
        maxLength={question.questionExt?.maxLength || 100}
        onChange={text => {
          answers.type(question, text);
          redraw();
        }}
      />
      {isPage && !isLast && <View style={mStyles.borderStyle} />}
    </View>
  );
}
