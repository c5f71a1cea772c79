import type { Figure } from '#/platform/numbers';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';

export interface IncomeFigure extends ServerActionFields {
  name?: string;
  current?: Figure;
  total?: Figure;
}

/** What the driver has earned; the action of the whole answer is the link to the rules. */
export interface WalletAnswer extends ServerActionFields {
  myAsset?: { title?: string; data?: IncomeFigure[] };
  categoryQuotas?: { data?: IncomeRow[] };
  bannerList?: Banner[];
  footer?: { data?: string };
}

export interface IncomeRow extends ServerActionFields {
  title?: string;
  value?: string;
  tips?: string;
  subtitles?: string[];
}

export interface Banner extends ServerActionFields {
  imgUrl?: string;
}

/** The period that an income list shows. Times are unix seconds. */
export interface PeriodFields extends ServerActionFields {
  title?: string;
  dateMode?: string;
  times?: number;
  minTimes?: number;
  maxTimes?: number;
  rightStrOne?: string;
  rightStrTwo?: string;
}

export interface IncomeCard {
  header?: { titleName?: string; titleValue?: string };
  quotas?: { data?: IncomeFigure[] };
}

export interface ServiceIncomeAnswer extends PeriodFields {
  taskList?: IncomeCard[];
}

export interface DetailTable {
  table?: { row?: { name?: string; unit?: string; current?: string }[] }[];
}

export interface DetailCard {
  header?: ServerActionFields & {
    titleName?: string;
    titleValue?: string;
    departTime?: string;
    /** "false" hides the card. */
    show?: string;
  };
  quotas?: { data?: IncomeFigure[] };
  tables?: DetailTable[];
}

export interface TaskIncome {
  taskbillNo: string;
  taskAmount?: string;
  tips?: string;
  departTime?: string;
  /** "false" takes away the arrow. */
  isShowData?: string;
  data?: DetailCard[];
}

export interface TaskIncomeAnswer extends PeriodFields {
  taskList?: TaskIncome[];
}
