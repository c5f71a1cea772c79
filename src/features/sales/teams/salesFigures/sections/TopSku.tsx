import { StyleSheet } from 'react-native';
import { NoFigures } from '#/features/sales/blocks/trends/NoFigures';
import { callsOf } from '#/shell/sales/feature';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { Button } from '#/ui/sales/Button';
import { daysAgo } from '../days';
import { salesFiguresOperations } from '../operations';
import { TopSkuTable } from '../TopSkuTable';
import { DaySection } from './DaySection';
import type { SectionProps } from './section';

const { getTopSku } = callsOf(salesFiguresOperations);

const SHOWN = 5;

/** The goods that sold best on a day. */
export function TopSku({ subject, report }: SectionProps) {
  const { goPage } = usePageMoves();
  const openAll = (day: string) => {
    report('allTopCommodities');
    goPage('ViewTopSku', { date: day, baseParams: JSON.stringify(subject) });
  };
  return (
    <DaySection
      title="TOP销售商品"
      firstDay={daysAgo(1)}
      load={day => getTopSku({ ...subject, startDate: day, endDate: day, is_week: 0 })}
      onChoose={() => report('topDate')}
    >
      {({ list: goods = [] }, day) =>
        goods.length > 0 ? (
          <>
            <TopSkuTable goods={goods.slice(0, SHOWN)} width={deviceWidth} />
            <Button size="large" style={styles.all} textStyle={styles.allText} onPress={() => openAll(day)}>
              查看全部
            </Button>
          </>
        ) : (
          <NoFigures tip="当前日期暂无TOP商品数据" />
        )
      }
    </DaySection>
  );
}

const styles = StyleSheet.create({ all: { backgroundColor: colors.white }, allText: { color: colors.blue } });
