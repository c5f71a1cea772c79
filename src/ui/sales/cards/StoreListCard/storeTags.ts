import { isEmpty, same } from '#/platform/functions';
import { type MerchantListInfo, STORE_STATUS } from './records';

export interface ListTag {
  title?: string;
  type: 'primary' | 'primary-reverse' | 'important';
  /** Takes the place of the ground that the type has. */
  color?: string;
  /** What a page is told when the tag is pressed. */
  code?: number;
  /** The page with more about it. */
  route?: string;
}

/** What a press on a tag explains. */
export const tagExplanations: Record<string, string | undefined> = {
  已认证: '门头照或营业执照等资质认证通过',
  未认证: '未进行资质认证或资质认证未通过',
  Quaylo: 'Quaylo商户',
  核心: '达到结转条件已成为核心商户',
  N: '第一次下单商户',
  E0: '距离上次下单时间2天内的商户',
  S1: '距离上次下单时间超过2天仍未下单的商户',
  S2: '距离上次下单时间超过4天认为下单的商户',
  'S3-1': '距离上次下单时间超过7天仍未下单的商户',
  'S3-2': '距离上次下单时间超过30天仍未下单的商户',
  'S3-3': '距离上次下单时间超过90天仍未下单的商户',
  ERP: '该商户已使用Hollin通ERP系统',
};

const gradeNames = ['青铜', '青铜', '白银', '黄金', '铂金', '钻石'];

const plain = (title?: string | false, code?: number): ListTag => ({
  title: title || undefined,
  type: 'primary-reverse',
  code,
});

function merchantTags(info: MerchantListInfo): ListTag[] {
  const { comp_status, grade_id } = info;
  const status = !isEmpty(comp_status) && !same(comp_status, 1) && STORE_STATUS[comp_status];
  return [
    same(info.certify_status, 1)
      ? { title: '已认证', type: 'primary' }
      : { title: '未认证', type: 'important' },
    plain(same(info.is_fast_quaylo, 1) && '疑似竞对', 1),
    plain(same(info.is_fast_quaylo_confirm, 1) && '危险竞对', 2),
    plain(info.nes_des),
    plain(same(info.is_erp, 1) && 'ERP'),
    plain(info.restaurant_tag),
    plain(same(info.allow_assign, 0) && '自主注册'),
    plain(same(info.allow_assign, 2) && '禁止分配'),
    plain(info.is_shop_vip),
    plain(same(info.is_drop_protect, 1) && '掉落保护'),
    plain(same(info.is_bind_sale_code, 1) && '已填销售码'),
    plain(!isEmpty(grade_id) && gradeNames[Number(grade_id)]),
    plain(info.company_stage_name),
    plain(info.potential_level_name),
    { title: status ? `门店${status}` : undefined, type: 'important', route: 'TbStore' },
  ];
}

const deliveryMarks = ['late_type', 'short_type', 'new_type', 'reborn_type'] as const;

/** The keys of the record tell which service it comes from, and so what its tags are about. */
export function tagsOf(info: MerchantListInfo) {
  let tags: ListTag[];
  if ('certify_status' in info) tags = merchantTags(info);
  else if ('pay_way_name' in info) tags = [plain(info.pay_way_name)];
  else
    tags = deliveryMarks.map(mark => ({
      title: info[mark]?.text,
      type: 'primary',
      color: info[mark]?.color,
    }));
  return tags.filter(({ title }) => !isEmpty(title));
}
