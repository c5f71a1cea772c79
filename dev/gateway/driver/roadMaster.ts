import dayjs from 'dayjs';
import { operations } from '#/features/driver/roadMaster/operations';
import { stations, teamTaskbills } from '#dev/samples/team';
import { answersTo, Refusal } from '../sample';

const [{ taskbillNo, driverName, merchants }] = teamTaskbills(dayjs().unix());
const completeNum = merchants.filter(({ isDone }) => isDone).length;

export const sampleParams = {
  ViewDeliveryDetail: {
    driverName,
    taskbillNo,
    completeNum,
    noCompleteNum: merchants.length - completeNum,
  },
};

/** The deliveries themselves are those of the leader's samples. */
export default () => {
  const drivers = ['韩磊', '朱玉兰', '秦岭', '许文强', '何晓燕'].map((driverName, index) => ({
    driverName,
    status: [0, 1, 2, 3, 1][index],
    driverTel: index === 3 ? '' : `1390004000${index}`,
    userOrgId: 7000 + index,
    spMapId: 9000 + index,
  }));

  return answersTo(operations, {
    getRoadDistriceInfo: () => {
      const [{ stationRegionId, stationRegionName }] = stations;
      return { routeId: stationRegionId, routeName: stationRegionName };
    },

    queryUserServiceInfo: () => ({ positionId: 12, serviceId: 5501 }),

    querySocialDriversOfRoadMaster: ({ spId }) => (spId === 5501 ? drivers : []),

    updateStatusDriverOfRoadMaster: ({ userOrgId, spMapId, status }) => {
      const driver = drivers.find(known => known.userOrgId === userOrgId && known.spMapId === spMapId);
      if (!driver) throw new Refusal('司机不存在');
      driver.status = status;
    },
  });
};
