import { isEmpty, same } from '#/platform/functions';
import { Form } from '../forms';
import { View } from '../primitives';
import { OptionExtendView } from './OptionExtendView';
import { QuestionHead } from './QuestionHead';
import type { QuestionProps } from './QuestionProps';
import type { OptionId, SurveyOption } from './records';
import { checkSelectAction } from './rules';

const isListed = ({ optionExt }: SurveyOption) =>
  isEmpty(optionExt?.whetherDisplay) || same(optionExt?.whetherDisplay, 1);

interface Props extends QuestionProps {
  onChange: (option: SurveyOption, chosen: OptionId[]) => void;
}

/** A choice of one or several options. What a chosen one asks for stands under them. */
export function QuestionSelector({ onChange, ...props }: Props) {
  const { question, answers, displayForm, mStyles } = props;
  const { uniqueKey, showType, questionOptionResponse: options = [] } = question;
  const isPage = displayForm === 'page';
  const listed = options.filter(isListed);
  return (
    <View style={isPage ? mStyles.pageSelectorViewStyle : mStyles.dialogSelectorViewStyle}>
      <QuestionHead {...props} />
      <Form.CheckBox
        type="normal"
        columns={3}
        multiple={showType === 'checkbox'}
        data={listed.map(option => ({ ...option, label: option.optionName, value: option.id }))}
        singleValues={options
          .filter(({ optionExt }) => same(optionExt?.whetherExclusive, 1))
          .map(({ id }) => id)}
        value={answers.checkSelect[uniqueKey]}
        style={isPage ? mStyles.pageContentSelectorViewStyle : mStyles.contentSelectorViewStyle}
        itemStyle={mStyles.optionStyle}
        onChange={({ item, value }) => onChange(item, value)}
      />
      {checkSelectAction(listed, answers.answerList[uniqueKey]?.questionOptionIds).map(option => (
        <OptionExtendView key={option.id} {...props} option={option} />
      ))}
    </View>
  );
}
