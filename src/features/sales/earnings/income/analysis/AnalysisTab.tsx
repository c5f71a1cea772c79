import { StyleSheet } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { Filter, type SalesFilterResult } from '#/ui/sales/Filter';
import { IconButton } from '#/ui/sales/IconButton';
import { loadMenus } from '../loadMenus';
import type { AnalysedMerchant } from '../records';
import { analysisLoader, analysisPaging } from './loadAnalysis';
import { MerchantCard } from './MerchantCard';

/** The salesperson's merchants with what he earns by them. */
export class AnalysisTab extends PageBase {
  private readonly menus = new Answer(() => loadMenus('company_filter_enum'), true);
  private readonly load = analysisLoader();
  private readonly merchants = new PagedList<AnalysedMerchant, SalesFilterResult['handledSelect']>({
    ...analysisPaging,
    load: (request, filter) => this.load(request, { filter }),
  });

  override componentDidMount() {
    this.merchants.show([]);
    this.keepFresh(this.menus);
    this.menus.refresh();
  }

  private openFigures(merchant: AnalysedMerchant) {
    const { data_jump } = merchant;
    if (data_jump && !isEmpty(data_jump.jump_content))
      this.jumpTo({ ...data_jump, params: { companyData: merchant } });
  }

  private readonly search = () => this.goPage('ViewProfitCompanyAnalysisSearch');

  override render() {
    return (
      <SalesPage
        title="商户分析"
        right={<IconButton label="搜索" icon="icon/black_search" size={20} onPress={this.search} />}
      >
        <Filter
          data={this.menus.value}
          headerType="ellipse"
          style={styles.menus}
          onSelect={({ handledSelect }) => this.merchants.show(handledSelect)}
        />
        <SalesList
          list={this.merchants}
          emptyText="列表数据为空"
          loadAllText="已加载到底"
          renderItem={({ item }) => (
            <MerchantCard merchant={item} onPressFigures={() => this.openFigures(item)} />
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ menus: { padding: 8 } });
