import type { Member, MemberQuery } from '#/features/sales/community/communities/manager/records';

export const figures = ['all_money', 'day_live', 'community_avg'] as const;
export const city = { org_id: 1, org_name: '成都' };
export const groups = [
  { org_id: 11, org_name: '武侯组', above: city },
  { org_id: 12, org_name: '锦江组', above: city },
];
const [wuhou, jinjiang] = groups;
const districts = [
  { org_id: 111, org_name: '玉林片区', above: wuhou },
  { org_id: 112, org_name: '桐梓林片区', above: wuhou },
];

interface Organisation {
  org_id: number;
  org_name: string;
  above?: Organisation;
}
const organisations: Organisation[] = [city, ...groups, ...districts];

/** From the top down. */
export const wayTo = ({ above, ...own }: Organisation): Organisation[] => [
  ...(above ? wayTo(above) : []),
  own,
];
/** Whoever looks at none of them sees the whole city. */
export const organisationOf = (id: unknown) =>
  organisations.find(({ org_id }) => String(org_id) === String(id)) ?? organisations[0];
export const membersOf = (organisation: Organisation) =>
  members.filter(member =>
    wayTo(organisationOf(member.org_id)).some(({ org_id }) => org_id === organisation.org_id),
  );

export const members: Member[] = Array.from({ length: 12 }, (_, index) => {
  const [day_live, community_avg] = [31 - index * 2, 180.5 + index * 12];
  return {
    org_id: [districts[0], jinjiang, districts[1], jinjiang][index % 4].org_id,
    org_name: [districts[0], jinjiang, districts[1], jinjiang][index % 4].org_name,
    bd_id: 5100 + index,
    bd_name: `${'陈林何郭马罗'[index % 6]}${'晓燕建军'[index % 4]}`,
    position_id: 6100 + index,
    role_code: 4,
    all_money: day_live * community_avg,
    day_live,
    community_avg,
  };
});

export const inOrder = (rows: Member[], date_type: unknown, { key, value }: MemberQuery['filter']) =>
  rows
    .map(row => ({ ...row, all_money: Number(row.all_money) * (1 + Number(date_type)) }))
    .sort((one, other) => {
      const [a, b] = [one, other].map(row => Number(row[key as (typeof figures)[number]]));
      return Number(value) === 1 ? a - b : b - a;
    });

/** With what their salespeople have sold together. */
export function organisationsBelow(id: unknown): Member[] {
  const organisation = organisationOf(id);
  return organisations
    .filter(({ above }) => above === organisation)
    .map(({ org_id, org_name }) => {
      const below = membersOf(organisationOf(org_id));
      const sum = (figure: 'all_money' | 'day_live') =>
        below.reduce((total, member) => total + Number(member[figure]), 0);
      const [all_money, day_live] = [sum('all_money'), sum('day_live')];
      const community_avg = Math.round(all_money / day_live);
      return { org_id, org_name, bd_count: below.length, all_money, day_live, community_avg };
    });
}
