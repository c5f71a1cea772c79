import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Params {
  companyId?: Id;
}

/** Tells that a store's information was submitted, and leads back to where its editing began. */
export default class SubmitSuccessPage extends PageBase<Params> {
  private readonly finish = () => {
    const merchant = { companyId: this.params?.companyId };
    this.leaveFor(
      ['ViewDropProtectClaim', merchant],
      ['ViewTaskCenter', merchant],
      ['ViewNewStoreInfo', merchant],
    );
  };

  override render() {
    return (
      <SalesPage title="提报成功" left={<View />}>
        <View style={styles.page}>
          <StaticIcon icon="icon/apply_suc" size={80} />
          <Text style={styles.text}>“提报成功”</Text>
          <Button type="primary" style={styles.button} onPress={this.finish}>
            完成
          </Button>
        </View>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    gap: 16,
    paddingTop: 60,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  text: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  button: { alignSelf: 'stretch', marginTop: 24 },
});
