import { StyleSheet } from 'react-native';
import { same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { certificationPage } from '../shared/certificationPage';
import { merchantOf } from '../shared/merchants';
import { TagRow } from '../shared/TagRow';
import { type StoreTagEntry, storeTagsOf } from './storeTags';

/** The business line that the salesperson works in. */
function businessLine() {
  const { roleList = [], position_id } = sessionInfo.app;
  return roleList.find(role => same(role.position_id, position_id))?.business_line_code;
}

interface Params {
  companyId: Id;
}

/** What a merchant is tagged with, and what follows from it. */
export default class StoreTagsPage extends PageBase<Params> {
  private readonly merchant = merchantOf(this, this.getParam('companyId'));
  private readonly businessLine = businessLine();

  override componentDidMount() {
    this.checkParams(['companyId'], this.merchant.tags.refresh);
  }

  private readonly leave = () => {
    this.clickTrace(salesClickIds.ViewStoreTags.back, { comp_id: this.merchant.companyId });
    this.goBack();
  };

  private readonly press = ({ title, page }: StoreTagEntry) => {
    const { companyId, tags } = this.merchant;
    if (title === '危险竞对' && page) {
      this.goPage(page as 'CommitGoodsList', { companyId, companyType: 2 });
    } else if (page !== 'ViewStoreAuth') {
      if (page) this.goPage(page, { companyId });
    } else if (Number(tags.value?.comp_type) === 3) {
      nativeBridge.alert({ title: '提示', msg: '该商户目前处于公海中，暂不能进行资质认证' });
    } else {
      this.goPage('RNWebView', certificationPage(companyId));
    }
  };

  override render() {
    return (
      <SalesPage title="商户标签" onBack={this.leave}>
        <AnswerView answer={this.merchant.tags}>
          {tags => (
            <PageScroll contentContainerStyle={styles.list}>
              {storeTagsOf(tags, this.businessLine).map(entry => (
                <TagRow key={entry.title} type={entry.type} tag={entry} onPress={() => this.press(entry)} />
              ))}
            </PageScroll>
          )}
        </AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ list: { gap: 12 } });
