import type { QuantityLimits } from '#/features/driver/branchReceiving/shared/limits';
import type { PhotoTask } from '#/shell/driver/photos/photoTask';
import type { MerchantShare } from '#/shell/driver/quantity/dialogs';
import type { GoodsCardRecord } from '#/shell/driver/widgets/CheckGoodsView';
import type { ServerAlert } from '#/shell/driver/widgets/failAlert';
import type { NavigationButton } from '#/shell/driver/widgets/NavigationIconView';
import type { ServerCardData } from '#/shell/driver/widgets/ServerCard';
import type { LabelRecord, ServerActionFields, ServerButtonGrid } from '#/shell/driver/widgets/serverRecords';
import type { FilterData } from '#/ui/common/filter/model/types';
import type { ServiceReason } from '../greenChannel/records';

/** One container or task of the check centre. A press on the card does what its action says. */
export interface CheckContainer extends ServerCardData, ServerActionFields {
  header?: { name?: string; description?: string; labels?: LabelRecord[] };
}

export interface CheckCentreAnswer {
  titleName?: string;
  navigationButtons?: NavigationButton[];
  infoList?: CheckContainer[];
  handleButtons?: ServerButtonGrid;
}

export interface QRCode {
  qrCodeString: string;
  qrCodeTitle?: string;
}

/** "1" is done; anything else is a refusal. */
export interface CompletionAnswer extends ServerAlert {
  checkResult?: string;
}

export interface Counts {
  totalPackage?: number;
  checkCounts?: number;
  unCheckCounts?: number;
}

export interface GoodsRow extends GoodsCardRecord {
  header: GoodsCardRecord['header'] & { companyList?: MerchantShare[] };
  /** Where the service goes on after this row. */
  fromIds?: string;
  uniqueKey?: string;
  /** "remove" lets the card slide out of view. */
  config?: string;
}

export interface GoodsListAnswer extends Counts {
  titleName?: string;
  goodsList?: GoodsRow[];
}

/** What a row's button sends back, with the limits of the quantity that it asks for. */
export interface RowContent extends QuantityLimits {
  title?: string;
  subTitle?: string;
  thirdTitle?: string;
}

/** What became of a row: with "0" it is dealt with and goes, with "1" `goodsCard` takes its place. */
export interface CheckAnswer extends CompletionAnswer, Counts {
  successAction?: string;
  goodsCard?: GoodsRow;
}

export interface LackReason {
  label: string;
  value: string | number;
}

/** The head of the goods check list. */
export interface SelectorAnswer {
  titleName?: string;
  navigationButtons?: NavigationButton[];
  filterData?: FilterData;
}

export interface QualityGoods {
  name?: string;
  format?: string;
  img?: string;
  sortedNum?: number;
  packWeight?: number;
  goodsLevelStr?: string;
  goodsDescribe?: string;
}

export interface QualityReport {
  titleName?: string;
  goods?: QualityGoods;
  photoTask?: PhotoTask;
  reasons?: ServiceReason[];
  navigationButtons?: NavigationButton[];
  handleButtons?: ServerButtonGrid;
}
