import { observer } from 'mobx-react';
import { type ReactElement, useCallback, useEffect, useState } from 'react';
import { MonthRecords } from '#/features/sales/blocks/MonthRecords';
import { listOf } from '#/platform/functions';
import type { Figure } from '#/platform/numbers';
import { Answer } from '#/shell/common/Answer';
import { useFresh } from '#/shell/common/keepFresh';
import { PagedList, type PageRequest } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { incomeOperations } from '../operations';

const { getProfitEnum } = callsOf(incomeOperations);

interface Props<Row> {
  /** Names the list of months at the service, which has the one to show first at the front. */
  monthsOf: string;
  /** What the records of a month add up to. */
  totalName: string;
  load: (request: PageRequest<Row>, month: string) => Promise<{ rows?: Row[]; total?: Figure }>;
  /** All records of a month come in one answer. */
  isWhole?: boolean;
  emptyText?: string;
  renderRow: (row: Row) => ReactElement;
  onChoose?: () => void;
}

/** What earlier months have brought, record by record. */
export const MonthHistory = observer(function MonthHistory<Row>(props: Props<Row>) {
  const { monthsOf, totalName, load, isWhole, emptyText, renderRow, onChoose } = props;
  const [months] = useState(
    () => new Answer(async () => listOf<string>(await getProfitEnum({ query_type: monthsOf }))),
  );
  const [list] = useState(
    () =>
      new PagedList<Row, string | undefined, Figure>({
        pageSize: 15,
        end: isWhole ? 'first answer' : 'short page',
        load: async (request, asked) => {
          const month = asked ?? (await months.known())[0];
          if (!month) return [];
          const { rows, total } = await load(request, month);
          return { rows, choice: month, rest: total };
        },
      }),
  );
  useEffect(() => void list.refresh(), [list]);
  useFresh(months);
  // The sum is read here: rows that are there already stay as they are drawn.
  const renderItem = useCallback(({ item }: { item: Row }) => renderRow(item), [renderRow]);

  return (
    <MonthRecords
      list={list}
      months={months.value ?? []}
      month={list.choice ?? '-'}
      onMonth={month => {
        onChoose?.();
        list.show(month);
      }}
      totalName={totalName}
      total={list.rest}
      emptyText={emptyText}
      loadAllText="已加载到底"
      namesEnd
      renderItem={renderItem}
    />
  );
}) as <Row>(props: Props<Row>) => ReactElement;
