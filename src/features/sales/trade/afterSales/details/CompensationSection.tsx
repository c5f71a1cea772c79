import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { StatusBanner } from '#/features/sales/blocks/facts/StatusBanner';
import { isEmpty } from '#/platform/functions';
import { type Figure, money } from '#/platform/numbers';
import { compensationStarters } from '../shared/records';
import { PayAmount, PayType } from './Payment';
import type { Compensation, GivenCoupons } from './records';
import { joined, withoutBlanks } from './texts';

const IN_GOODS = 3;

interface Props {
  compensation: Compensation;
  title?: string;
  note?: string;
  /** What the merchant got, in yuan. */
  paid?: Figure;
  /** Nothing where that isn't told. */
  method?: string;
  coupons?: GivenCoupons;
  promise?: string;
  /** Of goods, where these were given in place of money. */
  quantity: string;
  amount?: Figure;
  /** The goods that it is for. */
  children: ReactNode;
}

/** One compensation: how far it is, what the merchant gets, for what and why. */
export const CompensationSection = (props: Props) => {
  const { compensation, method, quantity, amount } = props;
  const starter = compensationStarters[Number(compensation.comp_from)] ?? '';
  return (
    <View style={styles.section}>
      <View>
        <StatusBanner title={props.title} note={props.note} badge={`${starter}发起`} />
        <PayAmount title="赔偿金额" amount={props.paid} />
      </View>
      {!isEmpty(method) && <PayType title="赔偿方式" method={method} coupons={props.coupons} />}
      {props.children}
      <DetailCard title="赔偿信息">
        <Facts
          hidesEmpty
          labelWidth={84}
          facts={[
            ['申请时间:', compensation.c_t_str],
            ['赔偿编号:', compensation.id],
            ['承诺赔类型:', props.promise],
            ['申请原因:', compensation.reason_name],
            Number(compensation.type) === IN_GOODS
              ? ['赔偿量:', quantity]
              : ['赔偿金额:', joined(money(amount), '元')],
            ['问题描述:', withoutBlanks(compensation.remark)],
          ]}
        />
      </DetailCard>
    </View>
  );
};

const styles = StyleSheet.create({ section: { gap: 12 } });
