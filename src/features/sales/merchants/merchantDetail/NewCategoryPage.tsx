import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { OpenProgress, OpenState } from './header/openState';
import { orderAnalysisOperations } from './orderAnalysis/operations';
import type { NewOpenCategory } from './shared/records';

const { getNewOpenDetail } = callsOf(orderAnalysisOperations);

/** The row that was pressed comes along. A link may only name its category. */
interface Params extends NewOpenCategory {
  companyId: Id;
}

/** How far a category has come that a merchant begins to buy. */
export default class NewCategoryPage extends PageBase<Params> {
  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly load = async (): Promise<NewOpenCategory> => {
    const { companyId: company_id, class_type, ...row }: Partial<Params> = this.params ?? {};
    if (row.open_desc !== undefined || company_id === undefined) return row;
    return { ...(await getNewOpenDetail({ company_id, class_type })), ...row };
  };

  override render() {
    return (
      <SalesPage title={this.params?.class_name ?? '品类新开'}>
        <AnswerView load={this.load}>
          {({ class_name, status, open_desc }) => (
            <View style={styles.category}>
              <View style={styles.row}>
                <Text style={styles.name}>{class_name}</Text>
                <OpenState status={status} />
              </View>
              <OpenProgress text={open_desc} style={styles.progress} />
            </View>
          )}
        </AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  category: { gap: 12, marginTop: 12, padding: 16, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  progress: { fontSize: 14, lineHeight: 20, color: colors.ink },
});
