import { isYes } from '#/platform/numbers';
import type { GoodsCardRecord } from '#/shell/driver/widgets/CheckGoodsView';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import type { GoodsListAnswer } from './shared/GoodsListPage';

/** One goods line of a supplier's waybill. */
interface WaybillGoods {
  /** 3 names the goods by `skuName`; 1 and 2 may also have a weight. */
  goodsType?: number;
  skuName?: string;
  ssuName?: string;
  skuFormat?: string;
  expectNum?: number;
  expectWeight?: number;
  physicalUnit?: string;
  priceUnit?: string;
  verifyNum?: number;
  /** Of these, only those with `enable` 1 can be pressed. */
  buttonData?: { data?: (ServerButton & { enable?: number })[] };
}

export interface WaybillAnswer extends Omit<GoodsListAnswer, 'goodsList'> {
  goodsList?: WaybillGoods[];
}

/** The line as a goods card shows it. */
export function waybillCard(goods: WaybillGoods): GoodsCardRecord {
  const {
    goodsType,
    expectNum = '-',
    expectWeight,
    physicalUnit = '',
    priceUnit = '',
    verifyNum = 0,
  } = goods;
  const mayHaveWeight = goodsType === 1 || goodsType === 2;
  const hasWeight = mayHaveWeight && expectWeight !== undefined && expectWeight !== expectNum;
  return {
    header: {
      name: goodsType === 3 ? goods.skuName : goods.ssuName,
      subTitles: [`规格：${goods.skuFormat ?? ''}`],
      countText: `共${expectNum}${physicalUnit}${hasWeight ? `(${expectWeight}${priceUnit})` : ''}`,
      subCountText: `(实收${verifyNum}${physicalUnit})`,
    },
    buttons: goods.buttonData?.data?.map(button =>
      isYes(button.enable) ? button : { ...button, buttonType: 'disabled' },
    ),
  };
}
