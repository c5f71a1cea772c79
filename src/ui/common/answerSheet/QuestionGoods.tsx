import { GoodVertical } from '../cards/Good/GoodVertical';
import { CommonIcon } from '../icons/CommonIcon';
import { Grid } from '../layout/Grid';
import { CStyleSheet, View } from '../primitives';
import { QuestionHead } from './QuestionHead';
import type { QuestionProps } from './QuestionProps';

/** A choice among goods. */
export function QuestionGoods(props: QuestionProps) {
  const { question, answers, redraw } = props;
  const chosen = answers.goodCheckSelect[question.uniqueKey];
  return (
    <View>
      <QuestionHead {...props} />
      <Grid
        data={question.aggregation ?? []}
        columns={3}
        style={styles.grid}
        onPress={(_, place) => {
          answers.toggleGoods(question, place);
          redraw();
        }}
        renderItem={(goods, place) => (
          <>
            <GoodVertical data={goods} />
            <CommonIcon
              name={chosen[place] ? 'ic_radio' : 'ic_unselected'}
              size={16}
              color={chosen[place] ? '$primary_color' : '$text_color_hint'}
              style={styles.mark}
            />
          </>
        )}
      />
    </View>
  );
}

const styles = CStyleSheet.create({
  grid: { paddingHorizontal: 0, paddingVertical: 0 },
  mark: { position: 'absolute', top: 4, left: 4 },
});
