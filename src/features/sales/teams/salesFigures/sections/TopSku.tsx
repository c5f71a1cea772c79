import { StyleSheet } from 'react-native';
import { DateSectionHeader } from '#/features/sales/blocks/DateSectionHeader';
import { NoFigures } from '#/features/sales/blocks/trends/NoFigures';
import { callsOf } from '#/shell/sales/feature';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { Button } from '#/ui/sales/Button';
import { dayKey, dayLabel } from '../days';
import { compassOperations } from '../operations';
import { TopSkuTable } from '../TopSkuTable';
import { type SectionProps, useDayAnswer } from './section';

const { getTopSku } = callsOf(compassOperations);

const SHOWN = 5;

/** The goods that sold best on a day. */
export function TopSku({ subject, report }: SectionProps) {
  const { goPage } = usePageMoves();
  const { day, answer, changeDay } = useDayAnswer(dayKey(1), date =>
    getTopSku({ ...subject, startDate: date, endDate: date, is_week: 0 }),
  );
  const goods = answer?.list ?? [];
  const openAll = () => {
    report('allTopCommodities');
    goPage('ViewTopSku', { date: day, baseParams: JSON.stringify(subject) });
  };
  return (
    <>
      <DateSectionHeader
        border
        title="TOP销售商品"
        date={dayLabel(day)}
        onPress={() => {
          changeDay();
          report('topDate');
        }}
      />
      {goods.length > 0 ? (
        <>
          <TopSkuTable goods={goods.slice(0, SHOWN)} width={deviceWidth} />
          <Button size="large" style={styles.all} textStyle={styles.allText} onPress={openAll}>
            查看全部
          </Button>
        </>
      ) : (
        <NoFigures tip={answer && '当前日期暂无TOP商品数据'} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ all: { backgroundColor: colors.white }, allText: { color: colors.blue } });
