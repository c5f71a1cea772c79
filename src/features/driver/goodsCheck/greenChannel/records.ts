import type { Id } from '#/platform/navigation';
import type { PhotoTask } from '#/shell/driver/photos/photoTask';
import type { NavigationButton } from '#/shell/driver/widgets/NavigationIconView';
import type { LabelRecord, ServerButton, ServerButtonGrid } from '#/shell/driver/widgets/serverRecords';

export interface ServiceReason {
  name: string;
  code: string | number;
}

/** Goods that went straight from the supplier to the driver, with a difference between the two. */
export interface GreenChannelGoods {
  header?: {
    id?: Id;
    name?: string;
    subTitles?: string[];
    thirdTitles?: string[];
    labels?: LabelRecord[];
  };
  datas?: { title?: string; value?: string | number; valueColor?: string; valueLabels?: LabelRecord[] }[];
  buttons?: ServerButton[];
  /** Where the service goes on after this row. */
  fromIds?: string;
}

export interface HandOverListAnswer {
  goodsList?: GreenChannelGoods[];
  sendGoodsButton?: ServerButton;
}

export interface DifferenceListAnswer extends HandOverListAnswer {
  navigationButtons?: NavigationButton[];
}

/** Each reason asks for photos of its own. */
export interface DifferenceReason extends ServiceReason {
  photoTask?: PhotoTask;
}

export interface DifferenceReport {
  titleName?: string;
  goods?: GreenChannelGoods;
  reasons?: DifferenceReason[];
  navigationButtons?: NavigationButton[];
  handleButtons?: ServerButtonGrid;
}
