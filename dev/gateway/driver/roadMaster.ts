/*
 * Answers a road master's requests about his service area and the drivers there, using sample
 * people. Each call of the default export builds its own driver list, so a status change stays in
 * that list and shows up in the next query.
 */
import { operations } from '#/features/driver/roadMaster/operations';
import { stations, teammates } from '#dev/samples/team';
import { answersTo, Refusal } from '../sample';
import { sampleParams as leaderParams } from './leader';

export const sampleParams = { ViewDeliveryDetail: leaderParams.ViewMonitorDetail };

const [{ stationRegionId, stationRegionName }] = stations;

/** Somebody who wants to join, who drives already, and one who isn't to drive for now. */
const people = [
  { driverName: '秦岭', phone: '13900040000', status: 0 },
  ...teammates
    .filter(({ station }) => station.stationRegionId === stationRegionId)
    .map(({ driverName, phone }) => ({ driverName, phone, status: 1 })),
  { driverName: '许文强', phone: '', status: 2 },
];

/** The deliveries themselves are those of the leader's samples. */
export default () => {
  const drivers = people.map(({ driverName, phone: driverTel, status }, index) => ({
    driverName,
    status,
    driverTel,
    userOrgId: 7000 + index,
    spMapId: 9000 + index,
  }));

  return answersTo(operations, {
    getRoadDistriceInfo: () => ({ routeId: stationRegionId, routeName: stationRegionName }),

    queryUserServiceInfo: () => ({ positionId: 12, serviceId: 5501 }),

    // Only the service id handed out by queryUserServiceInfo has drivers; for another id the list
    // is empty.
    querySocialDriversOfRoadMaster: ({ spId }) => (spId === 5501 ? drivers : []),

    updateStatusDriverOfRoadMaster: ({ userOrgId, spMapId, status }) => {
      // Both ids must belong to the same person. They share the index, so the second driver is
      // 7001 with 9001, and 7001 with 9000 is refused.
      const driver = drivers.find(known => known.userOrgId === userOrgId && known.spMapId === spMapId);
      if (!driver) throw new Refusal('司机不存在');
      driver.status = status;
    },
  });
};
