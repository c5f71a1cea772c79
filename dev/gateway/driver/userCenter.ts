/*
 * Answers the driver's profile page: his income so far this month, star level, points, number of
 * complaints and the menu of tiles. Figures that other pages also show are worked out from the
 * run's finished tasks or asked of the other operations, so the pages agree.
 */
import dayjs from 'dayjs';
import { operations as punishment } from '#/features/driver/punishment/operations';
import { operations } from '#/features/driver/userCenter/operations';
import config from '#config';
import { DEPOSIT, earningsOf, yuan } from '#dev/samples/earnings';
import { tile } from '#dev/samples/links';
import { answersTo, notMine, type SampleRun } from '../sample';

export default ({ doneTasks, ask }: SampleRun) =>
  answersTo(operations, {
    // Income runs from the first of the month until now and uses the same total as the wallet.
    getInfoOfDriver: () => ({
      roleNames: '配送司机,冷链司机',
      incomeShow: true,
      income: yuan(earningsOf(doneTasks, dayjs().startOf('month'), dayjs()).total),
      balance: DEPOSIT,
    }),
    getDriverStarInfo: () => ({ driverStar: 4, rightsNum: 6 }),
    getDriverPointInfo: () => ({ monthPoint: 128 }),
    // Counts the list that the punishment page itself gets, for this driver and month. The count
    // stops at the page size of 500, and a missing list counts as 0.
    async getComplainListCount(_, driver) {
      const month = { queryTime: dayjs().startOf('month').unix(), pageNum: 1, pageSize: 500 };
      return (await ask(punishment, 'getPunishmentList', month, driver)).taskList?.length ?? 0;
    },
    getChildrenModuleByUserCenter: ({ mainModuleCode }) => {
      // Only the 'user' menu is answered here; other codes get notMine.
      if (mainModuleCode !== 'user') return notMine;
      return [
        {
          moduleName: '常用功能',
          childModule: [
            tile('SJQB', '司机钱包', `${config.H5_URL}wallet`, 'wallet'),
            tile('TSCL', '投诉处理', 'ViewPunishment', 'message'),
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
