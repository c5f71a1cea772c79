import { useEffect, useState } from 'react';
import { Text } from '#/common-components/primitives';
import { DayHistory } from '#/features/sales/blocks/dayHistory/DayHistory';
import { DayHistoryPage } from '#/features/sales/blocks/dayHistory/DayHistoryPage';
import { sampleCompanies } from '#dev/samples/companies';
import { PageSample, type SamplePageProps } from './PageSample';

const companies = sampleCompanies();
const pools = [
  { value: 1, title: '私海商户' },
  { value: 3, title: '公海商户' },
];

function History({ close, service }: SamplePageProps) {
  const [history] = useState(
    () =>
      new DayHistory<(typeof companies)[number]>(
        { dateType: 2, poolType: 1, vipMenuList: JSON.stringify(pools) },
        {
          load({ offset, pageSize }, { activeDay, poolType }) {
            const rows = companies.filter(({ id }) => (id + Number(activeDay.slice(8))) % 4 === poolType);
            return service(
              { rows: rows.slice(offset, offset + pageSize), total: rows.length },
              { rows: [], total: 0 },
            );
          },
        },
      ),
  );
  useEffect(() => void history.open(), [history]);
  return (
    <DayHistoryPage
      history={history}
      countName="门店数"
      goBack={close}
      renderItem={({ item }) => <Text style={{ padding: 16, color: '#333333' }}>{item.name}</Text>}
    />
  );
}

/** Days and periods to choose. */
export default function BlocksDays() {
  return <PageSample loads name="DayHistory, DayHistoryPage" page={History} />;
}
