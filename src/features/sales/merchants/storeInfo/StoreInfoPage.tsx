import { ScrollView } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';
import { List } from '#/ui/sales/formRows/List';
import { BottomBtn } from '../../blocks/BottomBtn';
import { certificationPage } from '../merchantDetail/shared/certificationPage';
import { storeInfoOperations } from './operations';
import type { SubmittedStore } from './records';
import { StoreHeader } from './StoreHeader';

const { getCompanyInfo, getBrannockMenuPicsByCompanyId } = callsOf(storeInfoOperations);

const namesOf = (list: readonly { name: string }[] = []) => list.map(({ name }) => name).join('，');

interface Params {
  companyId: Id;
}

/** What was submitted about a merchant's store, and the ways to correct it and to his papers. */
export default class StoreInfoPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly load = async () => {
    const company = { comp_id: this.companyId };
    const [store, urls] = await Promise.all([
      getCompanyInfo(company),
      getBrannockMenuPicsByCompanyId(company),
    ]);
    return { store, urls };
  };

  private async edit({ has_order }: SubmittedStore) {
    const key = await nativeBridge.alert({
      title: '提示',
      msg: '提前与商户沟通才能保证信息更准确哦',
      buttons: [{ name: '确定', key: 'confirm', textColor: colors.blue }],
    });
    if (key) this.goPage('ViewEditStoreInfo', { companyId: this.companyId, has_order });
  }

  private readonly openCertification = () => this.goPage('RNWebView', certificationPage(this.companyId));

  private renderStore(store: SubmittedStore, urls: string[]) {
    const facts = [
      ['商户类型', namesOf(store.company_mainType)],
      ['主营菜品', store.main_dish],
      ['商户地址', [store.poi_address, store.address].filter(part => !isEmpty(part)).join(' ')],
      ['收货人', namesOf(store.receiver_list)],
      ['采购来源', store.purchase_channel?.join('，')],
      ['不认可品类', namesOf(store.unaccept_category)],
    ] as const;
    return (
      <>
        <ScrollView style={{ flex: 1 }}>
          <StoreHeader photo={store.facade_pic} name={store.comp_name} companyId={this.companyId} />
          {facts.map(([title, value]) => (
            <Item
              key={title}
              title={title}
              value={value}
              placeholder="未填写"
              valueType="cool66"
              labelLines={3}
              showLine
            />
          ))}
          <List title="更多资料">
            <Item
              title="菜单照片"
              value={urls.length > 0 ? `共 ${urls.length} 张照片` : undefined}
              placeholder="未上传"
              valueType="cool66"
              showArrow
              showLine
              onPress={() => this.goPage('ViewMenuPicsList', { urls })}
            />
            <Item
              title="营业时间"
              showArrow
              showLine
              onPress={() => this.goPage('ViewStoreBusTimeEdit', { companyId: this.companyId })}
            />
            <Item
              title="经营数据"
              showArrow
              showLine
              onPress={() => this.goPage('ManagementInfoEdit', { companyId: this.companyId })}
            />
            <Item title="资质认证" showArrow showLine onPress={this.openCertification} />
            <Item
              title="发票信息"
              showArrow
              onPress={() => this.goPage('InvoiceList', { companyId: this.companyId })}
            />
          </List>
        </ScrollView>
        <BottomBtn text="编辑门店信息" onPress={() => this.edit(store)} />
      </>
    );
  }

  override render() {
    if (isEmpty(this.companyId)) return null;
    return (
      <SalesPage title="门店信息">
        <AnswerView load={this.load}>{({ store, urls }) => this.renderStore(store, urls)}</AnswerView>
      </SalesPage>
    );
  }
}
