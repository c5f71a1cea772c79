import { expect, test } from 'vitest';
import { askDriverService, mountGateway } from '../testing';

const service = '/v2/pickUpInfoService/pickUpInfoService';
const deliveryTime = Math.floor(Date.now() / 1000);
const position = { lat: 39.87, lng: 116.54 };

const cards = async (sourceType: 1 | 2) =>
  (await askDriverService(`${service}/getNewCustomerPickUps`, { sourceType, deliveryTime })).data.pickUpList;

const numbers = async (sourceType: 1 | 2) =>
  (await cards(sourceType)).map(({ pickUpNo }: { pickUpNo: string }) => pickUpNo);

test('goods go from the merchant over the truck to the warehouse, once', async () => {
  mountGateway();
  const [{ pickUpNo, oiList }] = await cards(1);
  const details = (returnNum: string) => [{ detailType: 1, omcItmeId: oiList[0].omcItmeId, returnNum }];
  const confirm = (returnNum: string) =>
    askDriverService(`${service}/confirmPickUp`, {
      pickUps: [{ pickUpNo, pickUpDetails: details(returnNum) }],
    });

  expect(await confirm('99')).toMatchObject({ ret: 0, message: expect.stringContaining('实取数量') });
  expect(await confirm('1')).toMatchObject({ ret: 1 });
  expect(await confirm('1')).toMatchObject({ ret: 0, message: expect.stringContaining('已取件') });
  expect(await numbers(1)).not.toContain(pickUpNo);
  expect(await numbers(2)).toContain(pickUpNo);

  const handIn = { returnOrderItems: oiList.map(({ id }: { id: number }) => id).join(',') };
  expect(await askDriverService(`${service}/driverDelivery`, handIn)).toMatchObject({ ret: 0 });
  expect(await askDriverService(`${service}/driverDelivery`, { ...handIn, ...position })).toMatchObject({
    ret: 1,
  });
  expect(await askDriverService(`${service}/driverDelivery`, { ...handIn, ...position })).toMatchObject({
    ret: 0,
  });
  expect(await numbers(2)).not.toContain(pickUpNo);
});

test('a new gateway starts anew', async () => {
  mountGateway();
  const [first] = await numbers(1);
  await askDriverService('/v2/pickupService/pickupService/pickupDriverScan', { roIdStr: first });
  expect(await numbers(1)).not.toContain(first);
  mountGateway();
  expect(await numbers(1)).toContain(first);
});
