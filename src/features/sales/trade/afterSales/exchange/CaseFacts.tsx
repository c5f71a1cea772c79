import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { momentText } from '#/features/sales/blocks/facts/momentText';
import { isEmpty } from '#/platform/functions';
import { money } from '#/platform/numbers';
import type { ExchangeCase } from './records';

interface Props {
  detail: ExchangeCase;
  /** "换" or "补". */
  word: string;
}

type Fact = [label: string, value: string | number | undefined];

const factIf = (condition: boolean, ...fact: Fact): Fact[] => (condition ? [fact] : []);

/** What was asked for. */
export function ApplicationFacts({ detail, word, isExchange }: Props & { isExchange: boolean }) {
  const { return: record, items = [] } = detail;
  const [goods] = items;
  if (!record || !goods) return null;
  return (
    <DetailCard title="申请信息">
      <Facts
        facts={[
          [`${word}货单号：`, record.id],
          ['申请时间：', record.apply_time_str],
          ['申  请  人：', record.applicant_name],
          ['申请原因：', goods.apply_reason],
          [`应${word}货量：`, goods.apply_num],
          ...factIf(isExchange, '退款方式：', record.payment_type_str),
          ['取货方式：', Number(record.take_type) === 1 ? '取货' : '不取'],
          ['问题描述：', goods.company_remark],
        ]}
      />
    </DetailCard>
  );
}

/** Who has carried it out, and what that means for the merchant's bill. `onCollect` has him pay what he owes. */
export function ReimbursementFacts({ detail, word, onCollect }: Props & { onCollect?: () => void }) {
  const { return: record, items = [], replenish_info: done, resend } = detail;
  if (!record || !done || items.length === 0) return null;
  const sent = resend?.items?.[0];
  const amount = Number(done.amount);
  const isPaidBack = !isEmpty(done.amount) && amount < 0;
  const executor = `${word}  货  人：`;
  return (
    <DetailCard title="报销信息">
      <Facts
        facts={[
          ...factIf(Boolean(sent), `${word}货时间：`, momentText(resend?.order_create_time)),
          ['接  收  人：', record.approver_name],
          ...factIf(Number(done.ro_source_type) === 1, executor, record.approver_name),
          ...factIf(Number(done.ro_source_type) === 3, executor, '第三方'),
          ...factIf(Boolean(sent), `实${word}货量：`, sent?.receive_num),
          ...factIf(isPaidBack, '退回差额：', `¥${money(Math.abs(amount))}`),
        ]}
      />
      {!isPaidBack && (onCollect || Number(done.receipt_flag) === 1) && (
        <LabelledRow
          label="应收金额："
          value={`¥${money(done.amount)}`}
          link={onCollect && { text: '去收款', onPress: onCollect }}
        />
      )}
    </DetailCard>
  );
}
