import type { LabelGroup, LabelGroupDetail } from '#/features/sales/merchants/merchantDetail/shared/records';

const groups = [
  {
    code: 1,
    name: '经营特点',
    desc: '商户的经营特点，可多选',
    isMulti: 1,
    labels: ['外卖为主', '夜间营业', '连锁品牌'],
  },
  {
    code: 2,
    name: '采购习惯',
    desc: '商户主要怎样采购，单选',
    isMulti: 0,
    labels: ['自己买菜', '市场配送', '平台下单'],
  },
];

/** The labels that salespeople have given to merchants. */
export function labelGroups() {
  const chosen = new Map<string, number[]>();
  const codesOf = (company: number, group: number) => chosen.get(`${company}:${group}`) ?? [];
  const info = ({ code, name, desc, isMulti }: (typeof groups)[number]) => ({
    label_group_code: code,
    label_group_name: name,
    label_group_desc: desc,
    is_multi_select: isMulti,
  });
  return {
    groupsOf: (company: number): LabelGroup[] =>
      groups.map(group => ({
        label_group_info: info(group),
        mark_label_string: codesOf(company, group.code)
          .map(code => group.labels[code - 1])
          .join('、'),
      })),
    groupOf(company: number, code: unknown): LabelGroupDetail {
      const group = groups.find(known => known.code === Number(code)) ?? groups[0];
      return {
        label_group_info: info(group),
        label_list: group.labels.map((label_name, index) => ({
          label_code: index + 1,
          label_name,
          is_selected: codesOf(company, group.code).includes(index + 1) ? 1 : 0,
        })),
      };
    },
    /** One code, or a list of them. */
    bind(company: number, group: unknown, codes: unknown) {
      const list = Array.isArray(codes) ? codes : [codes];
      chosen.set(`${company}:${group}`, list.filter(Boolean).map(Number));
    },
  };
}
