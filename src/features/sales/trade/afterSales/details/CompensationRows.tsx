import { Fragment, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import type { caseKeysOf } from './caseKeys';
import { caseDetailOperations } from './operations';
import type { GoodsCompensation, OrderCompensation } from './records';

const { getCompensateInfo } = callsOf(caseDetailOperations);

interface Props {
  of: ReturnType<typeof caseKeysOf>;
  renderRow: (row: GoodsCompensation & OrderCompensation) => ReactNode;
}

/** All compensations of a case. */
export const CompensationRows = ({ of: { business_type, ...keys }, renderRow }: Props) => (
  <AnswerView load={() => getCompensateInfo({ ...keys, after_sale_type: business_type })}>
    {({ rows = [] }) =>
      rows.length === 0 ? (
        <EmptyPlaceholder />
      ) : (
        <PageScroll contentContainerStyle={styles.rows}>
          {rows.map((row, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change
            <Fragment key={index}>{renderRow(row)}</Fragment>
          ))}
        </PageScroll>
      )
    }
  </AnswerView>
);

const styles = StyleSheet.create({ rows: { gap: 15 } });
