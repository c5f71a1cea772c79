import { observer } from 'mobx-react';
import { ScrollView, Text } from 'react-native';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { MerchantContext, merchantOf } from './shared/merchants';

/** A merchant, in the sections that the service chose. */
class NewStoreDetailPage extends PageBase {
  private readonly merchant = merchantOf(this, this.getParam('companyId'));

  override componentDidMount() {
    this.merchant.setDetailVersion('new');
    this.merchant.fetchInfo();
  }

  override render() {
    return (
      <MerchantContext value={this.merchant}>
        <SalesPage title={this.merchant.name} onPressLeft={() => this.goBack()}>
          <ScrollView>
            <Text>{this.merchant.storeInfo.base_info?.address}</Text>
          </ScrollView>
        </SalesPage>
      </MerchantContext>
    );
  }
}

export default observer(NewStoreDetailPage);
