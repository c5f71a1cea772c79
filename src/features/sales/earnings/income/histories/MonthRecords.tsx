import { type ReactElement, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { MonthPill } from '#/features/sales/blocks/MonthPill';
import { PagedList, type PageRequest } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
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
export function MonthRecords<Row>(props: Props<Row>) {
  const { monthsOf, totalName, load, isWhole, emptyText, renderRow, onChoose } = props;
  const [months, setMonths] = useState<string[]>([]);
  const [month, setMonth] = useState('-');
  const [total, setTotal] = useState<Figure>();
  const [list] = useState(
    () =>
      new PagedList<Row, string>({
        pageSize: 15,
        end: isWhole ? 'first answer' : 'short page',
        load: async (request, asked) => {
          const answer = await load(request, asked);
          return { rows: answer.rows, apply: () => setTotal(answer.total) };
        },
      }),
  );

  const show = (chosen: string) => {
    if (chosen !== month) setTotal(undefined);
    setMonth(chosen);
    list.show(chosen);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once
  useEffect(() => {
    getProfitEnum({ query_type: monthsOf })
      .then(answered => {
        const known = answered as string[];
        setMonths(known);
        if (known.length > 0) show(known[0]);
      })
      .catch(reportFault);
  }, []);

  return (
    <>
      <View style={styles.head}>
        <MonthPill
          months={months}
          month={month}
          onChoose={chosen => {
            onChoose?.();
            show(chosen);
          }}
        />
        <Text style={styles.text}>
          {totalName} <Text style={styles.total}>{total ?? '-'}</Text>
        </Text>
      </View>
      {month !== '-' && (
        <SalesList
          list={list}
          emptyText={emptyText}
          loadAllText="已加载到底"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => renderRow(item)}
        />
      )}
    </>
  );
}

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
