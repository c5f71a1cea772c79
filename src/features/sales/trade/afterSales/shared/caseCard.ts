import { isEmpty, shortened } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';
import type { AfterSaleCardData, AfterSaleFooterButton, AfterSaleInfoRow } from '#/ui/sales/cards/AfterSale';
import type { CaseAction } from './caseActions';
import { type CaseRow, caseKinds, TO_COLLECT } from './records';

export interface CaseButton extends AfterSaleFooterButton {
  actionType: CaseAction;
}

const plain = (title: string, actionType: CaseAction): CaseButton => ({
  title,
  actionType,
  type: 'normal',
  color: colors.ink,
  borderColor: colors.lightGrey,
});
const main = (title: string, actionType: CaseAction): CaseButton => ({
  title,
  actionType,
  type: 'primary',
  color: colors.blue,
  borderColor: colors.blue,
});

/** By the kind of a case and how it stands for the salesperson. */
const buttons: Record<number, Record<number, CaseButton[] | undefined> | undefined> = {
  [caseKinds.exchange]: {
    1: [plain('取消换货', 'cancelExchange'), main('去报销', 'claimExchange')],
    4: [main('去修改', 'changeExchange')],
  },
  [caseKinds.replenish]: {
    1: [plain('取消补货', 'cancelReplenish'), main('去报销', 'claimReplenish')],
    [TO_COLLECT]: [main('去收款', 'collection')],
    4: [main('去修改', 'changeReplenish')],
  },
};

/** What a salesperson can do about a case. */
export const caseButtons = ({ businessType, crmStatus }: CaseRow): CaseButton[] =>
  buttons[Number(businessType)]?.[Number(crmStatus)] ?? [];

const LONGEST_REASON = 18;

const line = (left: string, value: unknown, status = ''): AfterSaleInfoRow[] =>
  value ? [{ left, right: String(value), status }] : [];

/** What its kind tells about a case. */
function linesOf(row: CaseRow): AfterSaleInfoRow[] {
  const { reimbursementAmountStatusStr: state, encourageFeeAmount: bonus } = row;
  switch (Number(row.businessType)) {
    case caseKinds.exchange:
    case caseKinds.replenish:
      return [
        ...line('报销金额：', row.reimbursementAmount, state),
        // A bonus of 0 is one as well.
        ...line('激励金额：', !isEmpty(bonus) && Number(bonus) >= 0 && String(bonus)),
        ...line('取件状态：', row.goodsLogisticsMsg),
      ];
    case caseKinds.returnGoods:
      return [...line('退货数量：', row.returnNum, state), ...line('退款金额：', row.returnAmount)];
    case caseKinds.compensation:
      return [...line('赔偿方式：', row.compensateType), ...line('赔偿金额：', row.compensateAmount)];
    default:
      return [];
  }
}

/** A case as its card shows it. */
export function caseCard(row: CaseRow): AfterSaleCardData<CaseButton> {
  return {
    headerIcon: imgUrl('icon/comp_mark'),
    name: row.companyName,
    compId: row.companyId,
    headerRight: row.businessTypeStr,
    uri: row.pic,
    ssuName: row.ssuName,
    format: row.format,
    statusColor: row.statusColor,
    currentStatus: row.statusStr,
    reason: shortened(row.reason, LONGEST_REASON),
    footData: caseButtons(row),
    list: [{ left: '申请时间：', right: row.applyTime, status: '' }, ...linesOf(row)],
  };
}
