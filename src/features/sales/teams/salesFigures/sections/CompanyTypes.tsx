import { useMemo } from 'react';
import { View } from 'react-native';
import { DateSectionHeader } from '#/features/sales/blocks/DateSectionHeader';
import { RatioCardList } from '#/features/sales/blocks/trends/RatioCardList';
import { ShareRing } from '#/features/sales/blocks/trends/ShareRing';
import { callsOf } from '#/shell/sales/feature';
import { dayKey, dayLabel } from '../days';
import { type CompanyTypeShare, compassOperations } from '../operations';
import { chartWidth, type SectionProps, useDayAnswer } from './section';

const { getCompanyType } = callsOf(compassOperations);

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
export function CompanyTypes({ subject, report }: SectionProps) {
  const { day, answer, changeDay } = useDayAnswer(dayKey(1), date =>
    getCompanyType({ ...subject, startDate: date, endDate: date }),
  );
  const types = answer?.list;
  const shares = useMemo(
    () => types?.map(({ typename, proportion }) => ({ name: typename, value: proportion })) ?? [],
    [types],
  );
  if (!types?.length) return null;
  return (
    <>
      <DateSectionHeader
        border
        title="私海商户类型分布1"
        date={dayLabel(day)}
        onPress={() => {
          changeDay();
          report('typeDate');
        }}
      />
      {types.some(({ nums }) => nums > 0) ? (
        <ShareRing shares={shares} width={chartWidth} height={360} />
      ) : (
        <View style={{ height: 12 }} />
      )}
      <RatioCardList cards={types.map(ratioOf)} />
    </>
  );
}
