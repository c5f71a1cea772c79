import { operations } from '#/features/driver/userCenter/operations';
import { tile } from '#dev/samples/links';
import { answersTo, notMine } from '../sample';

export default () =>
  answersTo(operations, {
    getInfoOfDriver: () => ({
      roleNames: '配送司机,冷链司机',
      incomeShow: true,
      income: '7,800.00',
      balance: 2000,
    }),
    getDriverStarInfo: () => ({ driverStar: 4, rightsNum: 6 }),
    getDriverPointInfo: () => ({ monthPoint: 128 }),
    getComplainListCount: () => 3,
    getChildrenModuleByUserCenter: ({ mainModuleCode }) => {
      if (mainModuleCode !== 'user') return notMine;
      return [
        {
          moduleName: '常用功能',
          childModule: [
            tile('SJQB', '司机钱包', 'https://example.com/wallet', 'wallet'),
            tile('TSCL', '投诉处理', 'https://example.com/complaints', 'message'),
            tile('WYFS', '我要发声', 'ViewSpeak', 'megaphone-simple'),
            tile('ZXKF', '专属客服', '', 'phone'),
            tile('RCXX', '认证信息', 'native://GRZX/Certificate', 'people'),
            tile('BGCS', '变更城市', 'ViewChangeCityPage', 'address'),
            tile('ZXYH', '注销用户', 'DeleteAccountPage', 'trash'),
          ],
        },
      ];
    },
  });
