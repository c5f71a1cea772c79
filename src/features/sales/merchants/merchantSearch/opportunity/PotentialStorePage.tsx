import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { StoreTitle } from '#/ui/sales/cards/StoreCardItem/StoreTitle';
import { ContactAddress } from '#/ui/sales/cards/StoreListCard/contacts';
import { DottedLine } from '#/ui/sales/placeholders/DottedLine';
import { type ChosenMerchant, chooseMerchant } from '../shared/chooseMerchant';
import { linkedMerchant, opportunityOperations, type PotentialStoreDetail } from './operations';

const { getPotentialCompanyDetail, bindCompeteCompany } = callsOf(opportunityOperations);

interface Params {
  compete_company_id: Id;
}

/** A shop that may become a merchant: whom to call, what it needs, and the merchant that it is linked to. */
export default class PotentialStorePage extends PageBase<Params> {
  private readonly id = this.getParam('compete_company_id');
  private readonly shop = new Answer(() => getPotentialCompanyDetail({ compete_company_id: this.id }));

  override componentDidMount() {
    this.checkParams(['compete_company_id'], this.shop.refresh);
  }

  private readonly link = submitOnce(async (company_id?: number | string) => {
    await bindCompeteCompany({ company_id, compete_company_id: this.id });
    nativeBridge.showToast('关联成功');
    await this.shop.reload();
  });

  private readonly chooseMerchant = async () => {
    const chosen = await chooseMerchant(this);
    if (chosen) await this.askToLink(chosen);
  };

  private async askToLink({ company_id, company_name = '' }: ChosenMerchant) {
    const key = await nativeBridge.alert({
      msg: `门店选择成功，确认将商机商户(${this.shop.value?.info?.name ?? ''})和注册商户（${company_name}）关联吗？`,
      buttons: [
        { name: '确定', key: 'confirm', textColor: colors.blue },
        { name: '取消', key: 'cancel', textColor: colors.grey },
      ],
    });
    if (key === 'confirm') await this.link(company_id);
  }

  override render() {
    const { info } = this.shop.value ?? {};
    const companyId = info && linkedMerchant(info);
    return (
      <DarkPage title={companyId ? '危机商户详情' : '商机商户详情'}>
        <AnswerView answer={this.shop}>{this.renderShop}</AnswerView>
      </DarkPage>
    );
  }

  private readonly renderShop = ({ info, sku = [] }: PotentialStoreDetail) => {
    if (!info) return null;
    const companyId = linkedMerchant(info);
    return (
      <>
        <ScrollView contentContainerStyle={styles.cards}>
          <View style={styles.card}>
            <StoreTitle info={{ comp_name: info.name, comp_id: companyId }} />
            <DottedLine style={styles.line} />
            <ContactAddress
              info={{ person_name: info.person, phone: info.phone, address: info.address }}
              location={{ lat: info.lat, lon: info.lon }}
            />
          </View>
          <View style={styles.card}>
            <Need name="SKU名称" amount="需求数量" />
            {sku.map(({ sku_name, sku_num }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two goods may have the same name
              <Need key={index} name={sku_name} amount={sku_num} />
            ))}
          </View>
        </ScrollView>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.button}
          onPress={() => (companyId ? this.goPage('StoreDetail', { companyId }) : this.chooseMerchant())}
        >
          <Text style={styles.buttonText}>{companyId ? '查看商户详情' : '关联注册门店'}</Text>
        </TouchableOpacity>
      </>
    );
  };
}

const Need = ({ name, amount }: { name?: string; amount?: number | string }) => (
  <View style={styles.need}>
    <Text style={styles.goods}>{name}</Text>
    <Text style={styles.amount}>{amount}</Text>
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: 8, padding: 8 },
  card: { paddingVertical: 14, paddingHorizontal: 16, borderRadius: 4, backgroundColor: colors.white },
  line: { marginTop: 12 },
  need: { flexDirection: 'row', gap: 12, paddingVertical: 8 },
  goods: { flex: 1, fontSize: 14, color: colors.ink },
  amount: { fontSize: 14, color: colors.darkGrey },
  button: {
    width: '50%',
    height: 40,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 8,
    marginBottom: 34,
    borderRadius: 20,
    backgroundColor: colors.green,
  },
  buttonText: { fontSize: 16, color: colors.white },
});
