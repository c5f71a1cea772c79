import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { InputItem } from '#/ui/sales/InputItem';
import { noAddressChange, type VisitForm } from '../../fieldWork/visits/shared/VisitForm';
import { merchantVisits } from '../../fieldWork/visits/shared/VisitStore';
import { merchantOf } from '../merchantDetail/shared/merchants';

interface Params extends Answers<true> {
  companyId: Id;
}

/** Corrects a merchant's address during a visit, which sends it. */
export default class AddressPage extends PageBase<Params, VisitForm['store_change']> {
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);
  private readonly visit = merchantVisits.of(this, this.companyId);

  // The visit is kept on the phone and may be sent later: it gets no address that nobody has confirmed.
  override state = this.visit.formData.store_change;

  private isConfirmed = false;

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      this.merchant.fetchInfoOnce();
      this.keepFresh(this.merchant.about);
    });
    // Whoever leaves without confirming gives up an earlier correction, too.
    this.whenLeft(() => this.isConfirmed || this.visit.formChange('store_change', noAddressChange));
  }

  private readonly pickPlace = async () => {
    const place = await this.askPage('ViewChoseMerchantAddress');
    if (place) this.setState({ lat: place.latitude, lng: place.longitude, poi_address: place.address });
  };

  private readonly save = async () => {
    const key = await nativeBridge.alert({
      title: '确定新商户地址准确？',
      msg: this.state.poi_address,
      buttons: [
        { name: '确定', key: 'confirm', textColor: colors.blue, backgroundColor: colors.white },
        { name: '取消', key: 'cancel', textColor: colors.grey, backgroundColor: colors.white },
      ],
    });
    if (key !== 'confirm') return;
    this.isConfirmed = true;
    this.visit.formChange('store_change', this.state);
    this.handBack(true);
  };

  override render() {
    const { poi_address, address_detail } = this.state;
    const { name, distanceInfo } = this.merchant;
    return (
      <SalesPage title="校准商户地址" hasInput={!isEmpty(poi_address) || !isEmpty(address_detail)}>
        <ScrollView>
          <Text style={styles.warning}>请谨慎修改商户地址，若核实出虚假信息，将会对您进行严惩。</Text>
          <View style={styles.rows}>
            <InputItem labelNumber={5} editable={false} multiline value={name}>
              商户名称
            </InputItem>
            <InputItem
              labelNumber={5}
              editable={false}
              multiline
              arrow="right"
              value={poi_address || distanceInfo.address || ''}
              unEditableStyle={styles.address}
              onPress={this.pickPlace}
            >
              商户地址
            </InputItem>
            <InputItem
              labelNumber={5}
              multiline
              border={false}
              value={address_detail}
              placeholder="请输入详细地址"
              onChangeText={text => this.setState({ address_detail: text })}
            >
              详细地址
            </InputItem>
          </View>
          <Button
            type="primary"
            disabled={isEmpty(poi_address) || isEmpty(address_detail)}
            style={styles.save}
            onPress={this.save}
          >
            保存
          </Button>
        </ScrollView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  warning: {
    paddingVertical: 9,
    paddingHorizontal: 16,
    fontSize: 12,
    lineHeight: 18,
    color: colors.vermilion,
    backgroundColor: '#FFECC1',
  },
  rows: { backgroundColor: colors.white },
  address: { color: colors.ink },
  save: { marginTop: 32, marginHorizontal: 16 },
});
