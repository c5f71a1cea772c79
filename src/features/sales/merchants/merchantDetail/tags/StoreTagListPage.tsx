import { StyleSheet } from 'react-native';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { merchantOf } from '../shared/merchants';
import { TagRow } from '../shared/TagRow';

interface Params {
  companyId: Id;
}

/** The groups of labels that salespeople give to a merchant. */
export default class StoreTagListPage extends PageBase<Params> {
  private readonly merchant = merchantOf(this, this.getParam('companyId'));

  override componentDidMount() {
    this.checkParams(['companyId'], this.merchant.labels.refresh);
  }

  private edit(labelGroupCode?: Id) {
    const { companyId } = this.merchant;
    this.clickTrace(salesClickIds.ViewStoreTagList.label, { labelGroup: Number(labelGroupCode) });
    this.goPage('ViewStoreTagEdit', { companyId, labelGroupCode });
  }

  override render() {
    return (
      <SalesPage title="打标签">
        <AnswerView answer={this.merchant.labels}>
          {groups => (
            <PageScroll contentContainerStyle={styles.list}>
              {groups.length === 0 && <EmptyPlaceholder tip="暂无标签" />}
              {groups.map(({ label_group_info: info = {}, mark_label_string: marks }) => (
                <TagRow
                  key={info.label_group_code}
                  type="primary"
                  tag={{
                    title: marks || '未打标',
                    tip: info.label_group_name,
                    button: marks ? '修改' : '打标签',
                    bottom: info.label_group_desc,
                  }}
                  onPress={() => this.edit(info.label_group_code)}
                />
              ))}
            </PageScroll>
          )}
        </AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ list: { gap: 12 } });
