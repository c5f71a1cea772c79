import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { orderAnalysisOperations } from './orderAnalysis/operations';

const { getNewOpenDetail } = callsOf(orderAnalysisOperations);

interface Params {
  companyId?: Id;
  class_type?: string | number;
  class_name?: string;
}

/** How far a category has come that a merchant begins to buy. */
export default class NewCategoryPage extends PageBase<Params> {
  private readonly load = (): Promise<Record<string, unknown>> => {
    const { companyId, class_type } = this.params ?? {};
    return getNewOpenDetail({ company_id: companyId, class_type });
  };

  override render() {
    return (
      <SalesPage title={String(this.params?.class_name ?? '品类新开')}>
        <AnswerView load={this.load}>
          {progress => (
            <PageScroll contentContainerStyle={styles.list}>
              {Object.entries(progress).map(([name, value]) => (
                <View key={name} style={styles.row}>
                  <Text style={styles.name}>{name}</Text>
                  <Text style={styles.value}>{String(value ?? '')}</Text>
                </View>
              ))}
            </PageScroll>
          )}
        </AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  list: { marginTop: 12, backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 14,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  name: { fontSize: 14, color: colors.grey },
  value: { flexShrink: 1, fontSize: 14, color: colors.ink },
});
