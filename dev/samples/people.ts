/** Sample drivers as the host stores them when they sign in. The sample gateway knows them by what their `clientId` begins with. */
export const drivers = [
  {
    userId: 80211,
    userNo: 'D080211',
    cityId: 1,
    cityName: '北京',
    userName: '王建国',
    phone: '13800010211',
    clientId: 'sample-client-80211',
    roleId: '["10130001"]',
    hasUnSignedContract: 0,
    hasCertificate: 1,
  },
  {
    userId: 80305,
    userNo: 'D080305',
    cityId: 1,
    cityName: '北京',
    userName: '李秀英',
    phone: '13800010305',
    clientId: 'sample-client-80305',
    // The second role hides the figures of his income.
    roleId: '["10130001","10130012"]',
    hasUnSignedContract: 0,
    hasCertificate: 1,
  },
  {
    userId: 80417,
    userNo: 'D080417',
    cityId: 4,
    cityName: '成都',
    userName: '陈小龙',
    phone: '13800010417',
    clientId: 'sample-client-80417',
    roleId: '["10130001"]',
    hasUnSignedContract: 1,
    hasCertificate: 0,
  },
];

export type SampleDriver = (typeof drivers)[number];
