import { View } from 'react-native';
import { NoFigures } from '#/features/sales/blocks/trends/NoFigures';
import { RatioCardList } from '#/features/sales/blocks/trends/RatioCardList';
import { ShareRing } from '#/features/sales/blocks/trends/ShareRing';
import { callsOf } from '#/shell/sales/feature';
import { daysAgo } from '../days';
import { type CompanyTypeShare, salesFiguresOperations } from '../operations';
import { DaySection } from './DaySection';
import { chartWidth, type SectionProps } from './section';

const { getCompanyType } = callsOf(salesFiguresOperations);

const ratioOf = ({ typename, nums, proportion, is_fall, field_toast }: CompanyTypeShare) => ({
  name: `${typename}商户`,
  hint: field_toast,
  label: '数量',
  figure: nums,
  proportion,
  trend: is_fall,
  since: '31天前',
});

/** Of what kinds the merchants of the private pool are. */
export const CompanyTypes = ({ subject, report }: SectionProps) => (
  <DaySection
    title="私海商户类型分布1"
    firstDay={daysAgo(1)}
    load={day => getCompanyType({ ...subject, startDate: day, endDate: day })}
    onChoose={() => report('typeDate')}
  >
    {({ list: types = [] }) => {
      if (types.length === 0) return <NoFigures tip="当前日期暂无商户类型数据" />;
      return (
        <>
          {types.some(({ nums }) => nums > 0) ? (
            <ShareRing
              shares={types.map(({ typename: name, proportion: value }) => ({ name, value }))}
              width={chartWidth}
              height={360}
            />
          ) : (
            <View style={{ height: 12 }} />
          )}
          <RatioCardList cards={types.map(ratioOf)} />
        </>
      );
    }}
  </DaySection>
);
