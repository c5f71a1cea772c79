import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { reportFault } from '#/shell/common/reportFault';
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

interface State {
  openDetail: Record<string, unknown>;
}

/** How far a category has come that a merchant begins to buy. */
export default class NewCategoryPage extends PageBase<Params, State> {
  override state: State = { openDetail: {} };

  override componentDidMount() {
    const { companyId, class_type } = this.params ?? {};
    getNewOpenDetail({ company_id: companyId, class_type })
      .then(openDetail => this.setState({ openDetail }))
      .catch(reportFault);
  }

  override render() {
    return (
      <SalesPage title={String(this.params?.class_name ?? '品类新开')}>
        <ScrollView contentContainerStyle={styles.list}>
          {Object.entries(this.state.openDetail).map(([name, value]) => (
            <View key={name} style={styles.row}>
              <Text style={styles.name}>{name}</Text>
              <Text style={styles.value}>{String(value ?? '')}</Text>
            </View>
          ))}
        </ScrollView>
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
