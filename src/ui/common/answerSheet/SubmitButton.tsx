import { Button } from '../Button';
import type { AnswerSheetData } from './records';
import { checkHasAction } from './rules';
import type { SheetAnswers } from './SheetAnswers';
import type { SheetStyles } from './styles';

interface Props {
  answerSheet: AnswerSheetData;
  answers: SheetAnswers;
  mStyles: SheetStyles;
  onPress: () => void;
}

/** A single choice commits itself, unless its option asks for more. */
export function SubmitButton({ answerSheet, answers, mStyles, onPress }: Props) {
  const { questionList, commitText = '提交' } = answerSheet;
  const single = questionList.length === 1 ? questionList[0] : undefined;
  const chosen = single && answers.answerList[single.uniqueKey]?.questionOptionIds;
  if (single?.showType === 'radio' && !checkHasAction(single.questionOptionResponse, chosen)) return null;

  const isGoods = single?.showType === 'goodsInfo';
  const hasGoods = isGoods && chosen?.some(Boolean);
  const isOutlined = isGoods && !hasGoods && Boolean(single.aggregation?.length);
  const look = answers.buttonEnable ? mStyles.buttonEnableStyle : mStyles.buttonDisableStyle;
  return (
    <Button
      disabled={!answers.buttonEnable}
      style={isOutlined ? mStyles.buttonAggViewStyle : [mStyles.buttonViewStyle, look]}
      textStyle={isOutlined ? mStyles.buttonAggTextStyle : mStyles.buttonTextStyle}
      onPress={onPress}
    >
      {hasGoods ? '下一步' : commitText}
    </Button>
  );
}
