import { NoFigures } from '#/features/sales/blocks/trends/NoFigures';
import { RatioCardList, salesRatio } from '#/features/sales/blocks/trends/RatioCardList';
import { ShareRing } from '#/features/sales/blocks/trends/ShareRing';
import { callsOf } from '#/shell/sales/feature';
import { dayKey } from '#/ui/common/calendar/dates';
import { salesFiguresOperations } from '../operations';
import { DaySection } from './DaySection';
import { chartWidth, type SectionProps } from './section';

const { getCategoryDistribution } = callsOf(salesFiguresOperations);

/** What was sold on a day, by kinds of goods. */
export const Categories = ({ subject, report }: SectionProps) => (
  <DaySection
    title="销售品类分布"
    firstDay={dayKey()}
    load={day => getCategoryDistribution({ ...subject, startDate: day, endDate: day, is_week: 0 })}
    onChoose={() => report('distributionDate')}
  >
    {({ list: { top = [], other = [] } = {} }) => {
      const shares = [...top, ...other];
      if (shares.length === 0) return <NoFigures tip="当前日期暂无销售品类数据" />;
      return (
        <>
          <ShareRing
            shares={shares.map(({ class_name: name, proportion: value }) => ({ name, value }))}
            width={chartWidth}
            height={300}
          />
          <RatioCardList cards={shares.map(share => salesRatio(share))} />
        </>
      );
    }}
  </DaySection>
);
