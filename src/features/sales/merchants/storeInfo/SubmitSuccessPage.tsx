import { StyleSheet, Text, View } from 'react-native';
import { routeState } from '#/shell/common/routeState';
import { PageBase } from '#/shell/sales/PageBase';
import type { RouteName } from '#/shell/sales/routeNames';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** From where a store's information is edited. */
const origins = ['ViewDropProtectClaim', 'ViewNewStoreInfo', 'ViewTaskCenter'];

interface Params {
  callback?: () => void;
}

/** Tells that a store's information was submitted, and leads back to where its editing began. */
export default class SubmitSuccessPage extends PageBase<Params> {
  private readonly finish = () => {
    const origin = routeState.routes.find(({ routeName }) => origins.includes(routeName));
    if (!origin) {
      this.goBack();
      return;
    }
    this.props.navigation.navigate(origin.routeName as RouteName);
    this.params?.callback?.();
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
