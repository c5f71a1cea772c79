import { observer } from 'mobx-react';
import { type ReactElement, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { MonthPill } from '#/features/sales/blocks/MonthPill';
import { Answer } from '#/shell/common/Answer';
import { PagedList, type PageRequest } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { incomeOperations } from '../operations';
import type { Figure } from '../records';

const { getProfitEnum } = callsOf(incomeOperations);

interface Props<Row> {
  /** Names the list of months at the service, which begins with the one to show first. */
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

/** What a month has brought, record by record. */
export const MonthRecords = observer(function MonthRecords<Row>(props: Props<Row>) {
  const { monthsOf, totalName, load, isWhole, emptyText, renderRow, onChoose } = props;
  const [months] = useState(
    () => new Answer(async () => (await getProfitEnum({ query_type: monthsOf })) as string[]),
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

  return (
    <>
      <View style={styles.head}>
        <MonthPill
          months={months.value ?? []}
          month={list.choice ?? '-'}
          onChoose={chosen => {
            onChoose?.();
            list.show(chosen);
          }}
        />
        <Text style={styles.text}>
          {totalName} <Text style={styles.total}>{list.rest ?? '-'}</Text>
        </Text>
      </View>
      <SalesList
        list={list}
        emptyText={emptyText}
        loadAllText="已加载到底"
        ItemSeparatorComponent={null}
        renderItem={({ item }) => renderRow(item)}
      />
    </>
  );
}) as <Row>(props: Props<Row>) => ReactElement;

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
  },
  text: { flexShrink: 1, fontSize: 12, textAlign: 'right', color: colors.darkGrey },
  total: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
});
