import { isEmpty } from '#/platform/functions';
import { Good } from '../cards/Good/Good';
import { Text } from '../primitives';
import type { QuestionProps } from './QuestionProps';

/** The goods go as far to the left and to the top as the question under them. */
const flush = {
  card: { paddingBottom: 12 },
  image: { marginLeft: 0, borderRadius: '$borderRadius_xl' },
  content: { marginTop: 0 },
};

/** What is asked. */
export function QuestionHead({ question, displayForm, leavesRoom, mStyles }: QuestionProps) {
  const { goodsInfo, tips } = question;
  return (
    <>
      {goodsInfo && <Good data={goodsInfo} styles={flush} />}
      <Text
        style={[
          mStyles.contentQuestionTextStyle,
          displayForm === 'page'
            ? mStyles.contentPageQuestionTextStyle
            : mStyles.contentDialogQuestionTextStyle,
          leavesRoom && !goodsInfo && mStyles.noTitleContentQuestionTextStyle,
        ]}
      >
        {question.question}
      </Text>
      {!isEmpty(tips) && <Text style={mStyles.contentQuestionTipsTextStyle}>{tips}</Text>}
    </>
  );
}
