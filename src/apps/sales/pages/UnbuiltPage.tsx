import { View } from 'react-native';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { Button } from '#/ui/sales/Button';
import { tabSets } from '../tabSets';

const homeTabs = Object.values(tabSets).flat();

/** Stands in for a page that is still to be built. As a home tab it leads on to another position, and out. */
export default class UnbuiltPage extends PageBase {
  private readonly name = this.props.navigation.state.routeName;

  override render() {
    if (!homeTabs.includes(this.name)) return <SalesPage title={this.name} />;
    return (
      <SalesPage title={this.name}>
        <View style={{ gap: 12, padding: 16 }}>
          <Button onPress={() => this.goPage('ChooseOrg')}>切换岗位</Button>
          <Button onPress={() => nativeBridge.showLogin()}>退出登录</Button>
        </View>
      </SalesPage>
    );
  }
}
