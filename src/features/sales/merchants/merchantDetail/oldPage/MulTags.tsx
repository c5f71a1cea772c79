import { StyleSheet, TouchableOpacity } from 'react-native';
import { isEmpty, same } from '#/platform/functions';
import { isYes } from '#/platform/numbers';
import { STORE_STATUS } from '#/ui/sales/cards/StoreListCard/records';
import { Tag } from '#/ui/sales/Tag';
import type { CompanyDetailRecord } from '../shared/companyDetail';

const VALID = 1;

/** What a merchant is tagged with, each with the look of its tag. */
function tagsOf(info: CompanyDetailRecord) {
  const { certify_status, allow_assign, comp_status } = info;
  const isCertified = isYes(certify_status);
  const status = !isEmpty(comp_status) && !same(comp_status, VALID) && STORE_STATUS[Number(comp_status)];
  const plain = (text?: string | false) => [text, 'primary-reverse'] as const;
  return [
    [!isEmpty(certify_status) && (isCertified ? '已认证' : '未认证'), isCertified ? 'primary' : 'important'],
    plain(isYes(info.is_fast_quaylo) && '疑似竞对'),
    [isYes(info.is_fast_quaylo_confirm) && '危险竞对', 'important'],
    plain(info.nes_des),
    plain(isYes(info.is_erp) && 'ERP'),
    plain(info.restaurant_tag),
    plain(same(allow_assign, 0) && '自主注册'),
    plain(same(allow_assign, 2) && '禁止分配'),
    plain(info.is_shop_vip),
    plain(info.is_new_register),
    plain(!isEmpty(info.grade_id) && info.gradeName),
    plain(info.company_stage_name),
    plain(info.potential_level_name),
    [status && `门店${status}`, 'important'],
  ] as const;
}

interface Props {
  info: CompanyDetailRecord;
  onClick?: () => void;
}

/** How a merchant stands, as a row of tags that is pressed as one. */
export const MulTags = ({ info, onClick }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onClick}>
    {tagsOf(info).map(([text, type]) => !isEmpty(text) && <Tag key={text} text={text} type={type} />)}
  </TouchableOpacity>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 } });
