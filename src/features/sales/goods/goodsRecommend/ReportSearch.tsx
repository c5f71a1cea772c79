import { observable, runInAction } from 'mobx';
import { View } from 'react-native';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import { ProductItem } from '#/features/sales/blocks/goods/ProductItem';
import type { GoodsSku, GoodsSsu } from '#/features/sales/blocks/goods/records';
import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage } from '#/features/sales/blocks/search/SearchPage';
import type { Id } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { confirm } from '#/ui/common/popups/confirm';
import { deviceWidth } from '#/ui/common/theme/palette';
import { goodsRecommendOperations } from './operations';
import { type ChosenUnits, UnitChoice } from './UnitChoice';

const { searchLockPriceSku, lockPriceReport } = callsOf(goodsRecommendOperations);
const clicks = salesClickIds.ViewGoodRecommend;

const none: ChosenUnits = new Map();

interface Params {
  companyId: Id;
}

/** Finds goods whose price a merchant wants guaranteed, and sends the chosen sale units for review. */
export default class ReportSearch extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  /** The latest first. */
  private readonly chosen = observable.box(none, { deep: false });
  private readonly search = new KeywordSearch<GoodsSku>({
    scope: undefined,
    load: async ({ pageSize: limit, offset }, { keyword: keywords }) => {
      // Another search begins with nothing chosen.
      if (offset === 0) this.choose(none);
      return searchLockPriceSku({ company_id: this.companyId, keywords, limit, offset });
    },
  });

  override componentDidMount() {
    this.checkParams(['companyId'], () => {});
  }

  private choose(chosen: ChosenUnits) {
    runInAction(() => this.chosen.set(chosen));
  }

  private readonly toggle = (unit: GoodsSsu) => {
    const others = [...this.chosen.get()].filter(([id]) => id !== unit.ssu_id);
    const isChosen = others.length < this.chosen.get().size;
    this.choose(new Map(isChosen ? others : [[unit.ssu_id, { ...unit, select: true }], ...others]));
  };

  private readonly leave = () => {
    if (!this.search.isBlank) {
      this.choose(none);
      this.search.type('');
      return;
    }
    this.clickTrace(clicks.searchBack, { comp_id: this.companyId });
    this.goBack();
  };

  private readonly submit = submitOnce(async () => {
    const data_list = [...this.chosen.get().values()];
    const question = `确认要提交这${data_list.length}个提报商品`;
    if (!(await confirm(question, { no: '再想想' }))) return;
    await lockPriceReport({ company_id: this.companyId, data_list });
    await nativeBridge.showToast('提交成功', 'success');
    this.finishPage();
  });

  override render() {
    const { isManager } = sessionInfo.app;
    const { size } = this.chosen.get();
    return (
      <View style={{ flex: 1 }}>
        <SearchPage
          search={this.search}
          autoFocus
          hintText="请输入想搜索的关键字"
          maxWidth={deviceWidth - 115}
          showLeft={!this.search.isBlank}
          onLeave={this.leave}
          onSubmit={key => key && this.clickTrace(clicks.searchConfirm, { comp_id: this.companyId, key })}
          ItemSeparatorComponent={null}
          renderItem={({ item }) =>
            isManager ? (
              <ProductItem type="stateless" data={item} showLine />
            ) : (
              <UnitChoice goods={item} chosen={this.chosen} onToggle={this.toggle} />
            )
          }
        />
        {this.search.list.rows.length > 0 && !this.search.isBlank && !isManager && (
          <BottomBtn
            text={size > 0 ? `提交${size}个商品申请` : '提交审核'}
            disabled={size === 0}
            onPress={this.submit}
          />
        )}
      </View>
    );
  }
}
