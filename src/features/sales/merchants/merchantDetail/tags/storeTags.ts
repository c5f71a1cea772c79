import { isEmpty } from '#/platform/functions';
import { isYes } from '#/platform/numbers';
import type { RouteName } from '#/shell/sales/routeNames';
import { STORE_STATUS } from '#/ui/sales/cards/StoreListCard/records';
import { tagExplanations } from '#/ui/sales/cards/StoreListCard/storeTags';
import type { CompanyDetailRecord } from '../shared/companyDetail';

export interface StoreTagEntry {
  type: 'default' | 'primary' | 'important';
  title: string;
  tip?: string;
  /** What its button says and opens. */
  button?: string;
  page?: RouteName | 'ViewStoreAuth';
  /** An explanation below. */
  bottom?: string;
}

const plain = (title: string, more?: Partial<StoreTagEntry>): StoreTagEntry => ({
  type: 'primary',
  title,
  tip: tagExplanations[title],
  ...more,
});
const warning = (title: string, more?: Partial<StoreTagEntry>) =>
  plain(title, { type: 'important', ...more });

const status = { button: '查看', page: 'ViewStoreBusinessStatus' } as const;

const entries = [
  plain('已认证'),
  warning('未认证', { button: '去认证', page: 'ViewStoreAuth' }),
  plain('有效', { tip: '门店正常营业', ...status }),
  warning('无效', { tip: '门店信息无效', ...status }),
  warning('停业', { tip: '门店已停止营业', ...status }),
  warning('已删除', { tip: '门店已被删除', ...status }),
  warning('待处理', { tip: '门店信息正在审核', ...status }),
  plain('白条已开通', { tip: '商户可以使用白条支付' }),
  plain('白条待开通', { tip: '商户可以申请开通白条' }),
  plain('类型商户', { tip: '按主营菜系划分的商户类型' }),
  warning('疑似竞对', { tip: '商户可能在使用竞对的服务', button: '去提报', page: 'Quaylo' }),
  warning('危险竞对', { tip: '商户正在使用竞对的服务', button: '查看', page: 'CommitGoodsList' }),
  ...['N', 'E0', 'S1', 'S2', 'S3-1', 'S3-2', 'S3-3', 'ERP'].map(title => plain(title)),
  plain('自主注册', { tip: '商户自己注册了账号' }),
  warning('禁止分配', { tip: '商户不能分配给销售' }),
  ...['青铜', '白银', '黄金', '铂金', '钻石'].map(title => plain(title, { tip: '商户的会员等级' })),
  plain('核心'),
  plain('掉落保护', { tip: '商户在掉落保护期内' }),
  plain('掉落保护-不可下探', { tip: '商户在掉落保护期内，不可下探' }),
];

/** Only these tags are shown. */
const STORE_TAG_TABLE = new Map(entries.map(entry => [entry.title, entry]));

const cuisines: Record<string, string | undefined> = {
  106: '川渝火锅',
  107: '川渝炒菜',
  108: '川渝粉面',
  109: '黄焖鸡',
};
const creditStates: Record<string, string | undefined> = { 1: '白条待开通', 2: '白条已开通' };
const assignments: Record<string, string | undefined> = { 0: '自主注册', 2: '禁止分配' };

/** What makes a merchant a core one, by business line. */
const coreRules: Record<string, string | undefined> = {
  3: '',
  4: '该商户当月下单>=12天，且每天下单额>=50元',
  6: '该商户近30天下单>=8天，且每天下单额满足门槛',
};

function coreEntry(businessLine: unknown) {
  const core = STORE_TAG_TABLE.get('核心');
  const bottom = coreRules[String(businessLine)];
  return core && bottom !== undefined ? { ...core, bottom } : undefined;
}

/** What the merchant is tagged with, as a salesperson of the business line sees it. */
export function storeTagsOf(info: CompanyDetailRecord, businessLine: unknown): StoreTagEntry[] {
  const { certify_status, company_stage_name, drop_protect } = info;
  const tag = (key?: string | false) => STORE_TAG_TABLE.get(key || '');
  // Stages and levels are the service's own: they need no entry.
  const named = (name = '') => tag(name) ?? (name === '' ? undefined : plain(name));
  const coded = (table: Record<string, string | undefined>, code: unknown) => tag(table[String(code)]);
  const type = tag('类型商户');
  const cuisine = cuisines[String(info.tag_code)];
  const protection = isYes(drop_protect?.is_show_exploration) ? '掉落保护' : '掉落保护-不可下探';
  return [
    tag(!isEmpty(certify_status) && (isYes(certify_status) ? '已认证' : '未认证')),
    coded(STORE_STATUS, info.comp_status),
    coded(creditStates, info.white_bar_status),
    cuisine && type ? { ...type, title: cuisine } : undefined,
    tag(isYes(info.is_fast_quaylo) && '疑似竞对'),
    tag(isYes(info.is_fast_quaylo_confirm) && '危险竞对'),
    tag(info.nes_des),
    tag(isYes(info.is_erp) && 'ERP'),
    coded(assignments, info.allow_assign),
    tag(info.gradeName),
    company_stage_name === '核心' ? coreEntry(businessLine) : named(company_stage_name),
    named(info.potential_level_name),
    tag(isYes(drop_protect?.is_show_tag) && protection),
  ].filter(entry => entry !== undefined);
}
