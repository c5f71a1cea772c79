import { useMemo } from 'react';
import { DateSectionHeader } from '#/features/sales/blocks/DateSectionHeader';
import { NoFigures } from '#/features/sales/blocks/trends/NoFigures';
import { RatioCardList, salesRatio } from '#/features/sales/blocks/trends/RatioCardList';
import { ShareRing } from '#/features/sales/blocks/trends/ShareRing';
import { callsOf } from '#/shell/sales/feature';
import { dayKey, dayLabel } from '../days';
import { compassOperations } from '../operations';
import { chartWidth, type SectionProps, useDayAnswer } from './section';

const { getCategoryDistribution } = callsOf(compassOperations);

/** What was sold on a day, by kinds of goods. */
export function Categories({ subject, report }: SectionProps) {
  const { day, answer, changeDay } = useDayAnswer(dayKey(), date =>
    getCategoryDistribution({ ...subject, startDate: date, endDate: date, is_week: 0 }),
  );
  const shares = useMemo(() => {
    const { top = [], other = [] } = answer?.list ?? {};
    return [...top, ...other].map(share => ({ ...share, name: share.class_name, value: share.proportion }));
  }, [answer]);
  return (
    <>
      <DateSectionHeader
        border
        title="销售品类分布"
        date={dayLabel(day)}
        onPress={() => {
          changeDay();
          report('distributionDate');
        }}
      />
      {shares.length > 0 ? (
        <>
          <ShareRing shares={shares} width={chartWidth} height={300} />
          <RatioCardList cards={shares.map(share => salesRatio(share))} />
        </>
      ) : (
        <NoFigures tip={answer && '当前日期暂无销售品类数据'} />
      )}
    </>
  );
}
