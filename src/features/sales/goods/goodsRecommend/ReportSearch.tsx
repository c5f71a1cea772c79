import { observable, runInAction } from 'mobx';
import { View } from 'react-native';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import { ProductItem } from '#/features/sales/blocks/goods/ProductItem';
import type { GoodsSku, GoodsSsu } from '#/features/sales/blocks/goods/records';
import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import type { Id } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { confirm } from '#/ui/common/popups/confirm';
import { GoodsSearchFrame } from './GoodsSearchFrame';
import { goodsRecommendOperations } from './operations';
import { type ChosenUnits, UnitChoice } from './UnitChoice';

const { searchLockPriceSku, lockPriceReport } = callsOf(goodsRecommendOperations);

const none: ChosenUnits = new Map();

interface Params {
  companyId: Id;
}

/** Finds goods whose price a merchant wants guaranteed, and sends the chosen sale units for review. */
export default class ReportSearch extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  /** Of all searches, the latest first. */
  private readonly chosen = observable.box(none, { deep: false });
  private readonly search = new KeywordSearch<GoodsSku>({
    scope: undefined,
    load: ({ pageSize: limit, offset }, { keyword: keywords }) =>
      searchLockPriceSku({ company_id: this.companyId, keywords, limit, offset }),
  });

  override componentDidMount() {
    this.checkParams(['companyId']);
    this.keepInput(
      `goods to report ${this.companyId}`,
      () => ({ units: [...this.chosen.get().values()] }),
      ({ units = [] }) => this.choose(new Map(units.map(unit => [unit.ssu_id, unit]))),
    );
  }

  private choose(chosen: ChosenUnits) {
    runInAction(() => this.chosen.set(chosen));
  }

  private readonly toggle = (unit: GoodsSsu) => {
    const others = [...this.chosen.get()].filter(([id]) => id !== unit.ssu_id);
    const isChosen = others.length < this.chosen.get().size;
    this.choose(new Map(isChosen ? others : [[unit.ssu_id, { ...unit, select: true }], ...others]));
  };

  private readonly submit = submitOnce(async () => {
    const data_list = [...this.chosen.get().values()];
    const question = `确认要提交这${data_list.length}个提报商品`;
    if (!(await confirm(question, { no: '再想想' }))) return;
    await lockPriceReport({ company_id: this.companyId, data_list });
    // Who goes while he is told so loses nothing.
    this.choose(none);
    await nativeBridge.showToast('提交成功', 'success');
    this.finishPage();
  });

  private readonly renderGoods = ({ item }: { item: GoodsSku }) =>
    sessionInfo.app.isManager ? (
      <ProductItem type="stateless" data={item} showLine />
    ) : (
      <UnitChoice goods={item} chosen={this.chosen} onToggle={this.toggle} />
    );

  override render() {
    const { isManager } = sessionInfo.app;
    const { size } = this.chosen.get();
    const hasFound = this.search.list.rows.length > 0 && !this.search.isBlank;
    return (
      <View style={{ flex: 1 }}>
        <GoodsSearchFrame
          companyId={this.companyId}
          search={this.search}
          hasInput={size > 0}
          renderItem={this.renderGoods}
        />
        {(hasFound || size > 0) && !isManager && (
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
