/*
 * Defines the sample accounts of the sales apps and turns one of them into the answer to a login.
 * An account can hold several positions, and these decide what it counts as elsewhere: sellers.ts
 * makes one seller of each position whose role is `SALES`, and looks for managers among the
 * others. The first accounts are written out, as they need special cases such as two positions or
 * a lock; `colleague` derives the plain ones from their number.
 */
import type { LoginAnswer, Position } from '#/shell/sales/session';
import { placeIn } from './organisations';

interface SamplePosition extends Position {
  /**
   * Merchants are matched to their seller by this number, so no two positions may share one.
   * `colleague` subtracts 52998 from the sales_id: 60106 becomes 7108, which follows the 7107 of
   * the last account written out.
   */
  position_id: number;
  /**
   * This comes from `placeIn`, together with the path name, so that a position states its
   * organisation only once.
   */
  org_id: number;
  org_path_name: string;
}

export interface SampleSalesperson {
  /**
   * Keep it at five digits: `colleague` appends it to 139000 for the phone number, so 60106 gives
   * the eleven digits 13900060106.
   */
  sales_id: number;
  sales_name: string;
  phone: string;
  /** What he types into the login. */
  name: string;
  /**
   * Has to differ between accounts; `colleague` builds it from the sales_id, and `loginAnswer`
   * sends it twice, within user_info and beside it.
   */
  token: string;
  /**
   * `colleague` sets 1 only if its position is the very object `salesperson`, as it compares by
   * identity. A copy with equal fields would get 4.
   */
  city_id: number;
  /**
   * Must not be empty, as `loginAnswer` fills user_info from the first one. Account 60102 leads
   * with role 101 and sells in second place, so he logs in as a manager, yet sellers.ts lists him
   * once, with position 7103.
   */
  positions: SamplePosition[];
  /** After too many wrong passwords. */
  locked?: boolean;
}

/** The role of who sells himself. */
export const SALES = 112;

/**
 * The community variant replaces the role's name and business type but keeps the code, so both
 * kinds pass the filter for `SALES`.
 */
const salesperson = {
  role_code: SALES,
  role_name: '销售',
  business_type: 'b_crm',
  business_line_code: 4,
} satisfies Partial<Position>;

/** Sells to communities. */
const communitySalesperson = { ...salesperson, role_name: '社区销售', business_type: 'c_crm' };

/** Somebody who sells in one organisation, and does nothing else. */
const colleague = (
  sales_id: number,
  sales_name: string,
  name: string,
  org_id: number,
  position = salesperson,
) => ({
  sales_id,
  sales_name,
  phone: `139000${sales_id}`,
  name,
  token: `sample-sales-${sales_id}`,
  city_id: position === salesperson ? 1 : 4,
  positions: [{ ...position, position_id: sales_id - 52_998, ...placeIn(org_id) }],
});

/** Sample users of the sales apps. Each signs in with the password "123456" and the captcha "8888". */
export const salespeople: SampleSalesperson[] = [
  {
    sales_id: 60101,
    sales_name: '赵敏',
    phone: '13900060101',
    name: 'zhaomin',
    token: 'sample-sales-60101',
    city_id: 1,
    positions: [
      {
        ...salesperson,
        position_id: 7101,
        sale_code: 'XS60101',
        ...placeIn(311),
        org_name: '望京组',
      },
    ],
  },
  {
    sales_id: 60102,
    sales_name: '孙海涛',
    phone: '13900060102',
    name: 'sunhaitao',
    token: 'sample-sales-60102',
    city_id: 1,
    positions: [
      {
        position_id: 7102,
        role_code: 101,
        role_name: '销售主管',
        business_type: 'b_crm',
        ...placeIn(310),
        org_name: '朝阳区',
      },
      { ...salesperson, position_id: 7103, ...placeIn(321), org_name: '中关村组' },
    ],
  },
  {
    sales_id: 60103,
    sales_name: '周建军',
    phone: '13900060103',
    name: 'zhoujianjun',
    token: 'sample-sales-60103',
    city_id: 1,
    positions: [
      {
        position_id: 7104,
        role_code: 100,
        role_name: '区域经理',
        business_type: 'b_crm',
        ...placeIn(300),
        org_name: '北京',
        isDistrictManager: true,
      },
    ],
  },
  {
    sales_id: 60104,
    sales_name: '吴倩',
    phone: '13900060104',
    name: 'wuqian',
    token: 'sample-sales-60104',
    city_id: 4,
    positions: [
      {
        ...communitySalesperson,
        position_id: 7105,
        ...placeIn(410),
        org_name: '武侯区',
      },
      {
        position_id: 7106,
        role_code: 101,
        role_name: '社区主管',
        business_type: 'c_crm',
        ...placeIn(400),
        org_name: '成都',
      },
    ],
  },
  {
    sales_id: 60105,
    sales_name: '郑伟',
    phone: '13900060105',
    name: 'zhengwei',
    token: 'sample-sales-60105',
    city_id: 1,
    positions: [{ ...salesperson, position_id: 7107, ...placeIn(330), org_name: '丰台区' }],
    locked: true,
  },
  colleague(60106, '孙鹏', 'sunpeng', 311),
  colleague(60107, '王芳', 'wangfang', 312),
  colleague(60108, '李强', 'liqiang', 313),
  colleague(60109, '张伟', 'zhangwei', 312),
  colleague(60110, '陈晓', 'chenxiao', 410, communitySalesperson),
  colleague(60111, '林燕', 'linyan', 420, communitySalesperson),
  colleague(60112, '何建', 'hejian', 420, communitySalesperson),
];

/** What the gateway answers to his login. */
export const loginAnswer = (person: SampleSalesperson): LoginAnswer => ({
  user_info: {
    position_id: person.positions[0].position_id,
    role_code: person.positions[0].role_code,
    sales_id: person.sales_id,
    sales_name: person.sales_name,
    phone: person.phone,
    city_id: person.city_id,
    token: person.token,
    org_id: person.positions[0].org_id,
    business_code: 'b_crm',
    passport_ticket: `ticket-${person.sales_id}`,
  },
  user_token: person.token,
  passport_ticket: `ticket-${person.sales_id}`,
  org_role: person.positions,
});
