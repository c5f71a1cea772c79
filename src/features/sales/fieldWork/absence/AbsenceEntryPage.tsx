/*
 * Offers two rows, each of which opens another page by its route name: one to file an absence, one
 * to see those already filed. It loads nothing and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { Item } from '#/ui/sales/formRows/Item';

/** Leads to a new absence and to those that the salesperson has filed. */
export default class AbsenceEntryPage extends PageBase {
  override render() {
    return (
      <SalesPage title="我要报备">
        <View style={styles.rows}>
          <Item title="发起报备" showArrow onPress={() => this.goPage('ViewAskReport')} />
          <Item title="我的报备" showArrow onPress={() => this.goPage('ViewMineReport')} />
        </View>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ rows: { gap: 8, marginTop: 8 } });
