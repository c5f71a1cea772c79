import { StyleSheet, Text } from 'react-native';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { isEmpty } from '#/platform/functions';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { assessmentOperations } from '../operations';
import type { DeductionCause } from '../records';

const { getQuotaDeductionDetail } = callsOf(assessmentOperations);

interface Params {
  deduction_type?: string | number;
  quota_type?: string | number;
  date?: string;
}

/** The figures behind one deduction. */
export default class DeductionCausesPage extends PageBase<Params> {
  private readonly causes = new PagedList<DeductionCause>({
    end: 'first answer',
    load: () => {
      const { deduction_type = '', quota_type = '', date = '' } = this.params ?? {};
      return getQuotaDeductionDetail({ deduction_type, quota_type, date });
    },
  });

  override componentDidMount() {
    this.causes.refresh();
  }

  override render() {
    return (
      <SalesPage title="扣款明细" white>
        <SalesList
          list={this.causes}
          emptyText="暂无扣款明细记录"
          ItemSeparatorComponent={null}
          renderItem={({ item: { desc, date, num, target_value, real_value } }) => (
            <RecordRow
              name={desc}
              note={date}
              amount={num}
              under={
                isEmpty(target_value) || isEmpty(real_value) ? undefined : (
                  <Text>
                    目标：<Text style={styles.blue}>{target_value}</Text>
                    {'    '}实际达成：<Text style={styles.red}>{real_value}</Text>
                  </Text>
                )
              }
            />
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  blue: { color: colors.blue },
  red: { color: colors.red },
});
