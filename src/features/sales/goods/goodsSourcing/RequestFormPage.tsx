import { StyleSheet, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { ImageUpView } from '#/features/sales/blocks/formRows/ImageUpView';
import {
  type ChosenMerchant,
  chooseOwnMerchant,
} from '#/features/sales/merchants/merchantSearch/shared/chooseMerchant';
import { findMerchant } from '#/features/sales/merchants/merchantSearch/shared/findMerchant';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { keepingPages } from '#/shell/common/leaveInput';
import { callsOf } from '#/shell/sales/feature';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { PageBase } from '#/shell/sales/PageBase';
import type { RouteName } from '#/shell/sales/routeNames';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { confirm } from '#/ui/common/popups/confirm';
import { Item } from '#/ui/sales/formRows/Item';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { BarcodeRow } from './BarcodeRow';
import { GoodsRows } from './GoodsRows';
import { goodsSourcingOperations } from './operations';
import { PhotoExampleButton } from './PhotoExampleButton';
import { LONGEST_TEXT, type SourcingItem } from './records';
import { StoreCard } from './StoreCard';

const { addNewnGood } = callsOf(goodsSourcingOperations);
const clicks = salesClickIds.DemandCommodityNew;

interface Params {
  companyId?: Id;
  from?: RouteName;
  comp_type?: string | number;
}

interface State {
  merchant?: ChosenMerchant;
  goods: SourcingItem;
  /** Ids of the stored pictures. */
  pictures: string[];
}

/** Asks for goods that a merchant wants and that aren't sold yet. */
export default class RequestFormPage extends PageBase<Params, State> {
  override state: State = { goods: { pms_class1_id: '', graphic_code: '' }, pictures: [] };

  /** Without it the salesperson chooses the merchant. */
  private readonly companyId: Id | undefined = this.getParam('companyId');

  override componentDidMount() {
    addPageTracer(this, { comp_id: this.companyId });
    this.whenBackPressed(this.leave);
    this.untilUnmount(this.props.navigation.keepFromSwipe());
    // A merchant who is given is found anew.
    const chosen = isEmpty(this.companyId) ? (['merchant'] as const) : [];
    this.keepState(`wanted goods ${this.companyId ?? ''}`, 'goods', 'pictures', ...chosen);
  }

  private readonly report = (click: number, params?: object) =>
    this.clickTrace(click, { comp_id: this.companyId, ...params });

  private readonly leave = async () => {
    const isKept = keepingPages.has(this.props.navigation);
    if (isKept || (await confirm('返回后将不保存当前内容'))) this.goBack();
  };

  private readonly findMerchant = async (companyId: Id) => {
    const merchant = await findMerchant(companyId, this.getParam('comp_type'));
    this.setState({ merchant });
    return merchant;
  };

  private readonly chooseMerchant = async () => {
    const merchant = await chooseOwnMerchant(this);
    if (merchant) this.setState({ merchant });
  };

  private readonly change = (part: Partial<SourcingItem>) =>
    this.setState(({ goods }) => ({ goods: { ...goods, ...part } }));

  private readonly submit = async () => {
    const { merchant, goods, pictures } = this.state;
    this.report(clicks.commit);
    const { ids = [] } = await addNewnGood({
      claimer_id: merchant?.company_id,
      items: [
        {
          commodity_type: 1,
          sale_class1_id: -1,
          ...goods,
          pictures: pictures.length > 0 ? pictures : undefined,
        },
      ],
    });
    const wantsSimilar = await confirm('寻品提交成功，预计72小时内进行初步反馈', {
      yes: '看相似品',
      no: '知道了',
    });
    const [id] = ids;
    if (wantsSimilar && id !== undefined) this.showSimilar(id);
    else this.showRequests();
  };

  private showSimilar(id: Id) {
    this.report(clicks.similar, { sku_id: id });
    const goods = { id, companyId: this.state.merchant?.company_id, from: this.params?.from };
    if (this.props.navigation.isFocused()) this.finishPage('ViewDemandSimilarList', goods);
    else {
      // Who has gone on while the form was being sent wants to see them where he is now.
      this.finishPage();
      navigatorRegistry.goPage('ViewDemandSimilarList', goods);
    }
  }

  private showRequests() {
    this.finishPage('DemandCommodityList', {
      companyId: this.companyId,
      comp_type: this.getParam('comp_type'),
    });
  }

  private renderMerchant() {
    if (!isEmpty(this.companyId)) {
      const id = this.companyId;
      return (
        <AnswerView isLasting height={80} load={() => this.findMerchant(id)}>
          {found =>
            found ? (
              <StoreCard merchant={found} />
            ) : (
              <EmptyPlaceholder tip="没有找到该商户，无法提交寻品" centerY style={styles.missing} />
            )
          }
        </AnswerView>
      );
    }
    const { merchant } = this.state;
    return (
      <View>
        <Item
          title="选择商户"
          must
          showArrow
          showLine={Boolean(merchant)}
          placeholder={merchant ? '更换' : '请选择'}
          onPress={this.chooseMerchant}
        />
        {merchant && <StoreCard merchant={merchant} />}
      </View>
    );
  }

  override render() {
    const { merchant, goods, pictures } = this.state;
    const { commodity_name, brand, pms_class1_id, specifications, graphic_code } = goods;
    return (
      <FormPage
        title="新增寻品"
        white
        onBack={this.leave}
        isComplete={
          Boolean(merchant) && ![commodity_name, brand, pms_class1_id, specifications].some(isEmpty)
        }
        onSubmit={this.submit}
      >
        {this.renderMerchant()}
        <GoodsRows goods={goods} onChange={this.change} report={this.report} />
        <BarcodeRow
          maxLength={LONGEST_TEXT}
          value={graphic_code}
          onChange={code => this.change({ graphic_code: code })}
          onFocus={() => this.report(clicks.graphicCode)}
        />
        <ImageUpView
          title="上传照片"
          extra={<PhotoExampleButton onPress={() => this.report(clicks.photoEg)} />}
          maxCount={3}
          desc="请参考照片示例上传商品图片"
          value={pictures}
          onChange={ids => {
            this.report(clicks.goodsPhoto);
            this.setState({ pictures: ids });
          }}
        />
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({ missing: { height: 80 } });
