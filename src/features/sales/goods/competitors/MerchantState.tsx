/*
 * Shows whether a merchant is marked as served by the competitor, with a button to change that, a
 * link to the reported goods and the history of marks. The first history entry decides the state
 * and with it what the button does. `MarkHistory` draws the entries and keeps for itself whether
 * they are unfolded; everything else comes in through props.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { Card } from '#/ui/sales/Card';
import { Item } from '#/ui/sales/formRows/Item';
import { Timeline } from '#/ui/sales/Timeline';
import { CompetitorName } from './CompetitorName';
import { isMark, markTitle, reasonText } from './history';
import type { CompeteHistoryRecord, CompeteMarkEntry } from './records';

/** How many entries show at first. */
const FOLDED = 5;

interface Props {
  history: CompeteHistoryRecord;
  /**
   * Either this or `onTakeBack` is bound to the one button, depending on the newest mark.
   */
  onMark: () => void;
  onTakeBack: () => void;
  onShowGoods: () => void;
}

/** How a merchant stands with the competitor, and how that came about. */
export function MerchantState({ history, onMark, onTakeBack, onShowGoods }: Props) {
  const { history_list: marks = [], sku_total } = history;
  // Relies on the newest entry coming first. An empty history gives undefined here, the same input
  // as on the report card.
  const isMarked = isMark(marks[0]);
  return (
    <View style={styles.sections}>
      <View style={styles.state}>
        <CompetitorName />
        <Button type="primary" size="small" width={80} height={32} onPress={isMarked ? onTakeBack : onMark}>
          {isMarked ? '取消竞对' : '提交竞对'}
        </Button>
      </View>
      {Number(sku_total) > 0 && (
        <Item title={`已添加${sku_total}种商品，点击查看`} showArrow onPress={onShowGoods} />
      )}
      {marks.length > 0 ? <MarkHistory marks={marks} /> : <Item title="暂无历史记录" titleType="cool" />}
    </View>
  );
}

/**
 * Rendered only when there are entries, so it needs no text for an empty history.
 */
function MarkHistory({ marks }: { marks: readonly CompeteMarkEntry[] }) {
  const [isOpen, setOpen] = useState(false);
  // An end of undefined makes `slice` return every entry. Of 8 entries 5 show at first and all 8
  // once unfolded; with 5 or fewer there is nothing to unfold and the toggle is left out. The time
  // is split at its spaces, so that its parts stand apart on the left.
  return (
    <Card>
      <Card.Header title="历史记录" />
      <Card.Body>
        <Timeline
          activeIndex={0}
          rows={marks.slice(0, isOpen ? undefined : FOLDED).map(mark => ({
            left: mark.time?.split(' '),
            right: [markTitle(mark), mark.op_name ?? '', reasonText(mark)],
          }))}
        />
        {marks.length > FOLDED && (
          <Text accessibilityRole="button" style={styles.fold} onPress={() => setOpen(!isOpen)}>
            {isOpen ? '收起' : '展开更多'}
          </Text>
        )}
      </Card.Body>
    </Card>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 12, paddingVertical: 12 },
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  fold: { paddingVertical: 8, fontSize: 14, textAlign: 'center', color: colors.blue },
});
