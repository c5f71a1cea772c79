import dayjs from 'dayjs';
import type { TeamMember } from '#/features/sales/competitions/league/shared/records';
import { sellers } from '#dev/samples/sellers';

export const PENDING = 0;
const REFUSED = 2;
const EXPIRED = 3;

export interface Member extends TeamMember {
  /** Only of those who can sign in. */
  sales_id?: number;
}

export interface SampleTeam {
  team_id: number;
  team_name: string;
  team_desc: string;
  /** The first one leads it. */
  members: Member[];
  isComplete?: boolean;
  /** How often it got another name. */
  changes?: number;
}

/** An invitation, or the wish to join. */
export interface Message {
  invited_id: number;
  team: SampleTeam;
  person: Member;
  isByTeam: boolean;
  invited_status: number;
  end_time_stamp: number;
}

export const message = (
  invited_id: number,
  about: Pick<Message, 'team' | 'person' | 'isByTeam'>,
  invited_status = PENDING,
): Message => ({
  ...about,
  invited_id,
  invited_status,
  end_time_stamp: dayjs()
    .add(invited_status === EXPIRED ? -1 : 5 + (invited_id % 20), 'hour')
    .unix(),
});

const strangers = '刘洋 陈静 杨帆 黄蕾 周凯 吴迪 徐丽 马超 朱琳 胡斌 郭涛 何敏 高飞 罗娟'
  .split(' ')
  .map((pk_object_name, index): Member => ({ pk_object_name, rank: index + 10, pk_combat_value: 1560 }));

/** How the season begins: who can be invited, the teams, and what they and others have asked each other. */
export function teamsAtFirst() {
  /** Everybody has one place, whichever list he is on. */
  const people = sellers
    .filter(({ business_type }) => business_type === 'b_crm')
    .map(
      ({ sales_id, sales_name }, index): Member => ({
        sales_id,
        pk_object_name: sales_name,
        rank: index + 3,
        pk_combat_value: 1765 - index * 45,
      }),
    );
  const [self, partner, ...others] = people;

  const begun: SampleTeam = {
    team_id: 5,
    team_name: '朝阳先锋队',
    team_desc: '每天多跑一家店',
    members: [self, partner],
  };
  /** Those of salespeople who can't sign in. The first one may be met, the others invite everybody. */
  const distant = ['昌平飞毛腿', '海淀飞虎队', '丰台快跑队', '通州不熄火', '大兴冲锋队'].map(
    (team_name, index): SampleTeam => ({
      team_id: 6 + index,
      team_name,
      team_desc: '一起冲榜',
      members: strangers.slice(index * 3, index * 3 + 3),
    }),
  );
  const teams = [begun, ...distant];
  const messages = [
    message(21, { team: begun, person: others[0], isByTeam: false }),
    message(22, { team: begun, person: others[1], isByTeam: false }),
    message(31, { team: begun, person: others[2], isByTeam: true }),
    message(32, { team: begun, person: others[3], isByTeam: true }, REFUSED),
    ...people.flatMap((person, index) =>
      distant
        .slice(1)
        .map((team, place) =>
          message(41 + 20 * index + place, { team, person, isByTeam: true }, place === 3 ? EXPIRED : PENDING),
        ),
    ),
  ];
  return { people, teams, messages };
}
