/*
 * Checks the sample gateway from outside: each test mounts one with mountGateway, sends requests
 * and compares what comes back. Mounting also returns handles: next queues answers for a path, log
 * and events keep what arrived, and handle takes a Request directly. The same service is asked in
 * two forms, with a token in the sign field or with the whole body encrypted, and the answer comes
 * in the form of the question.
 */
import { expect, test } from 'vitest';
import { operations as settings } from '#/features/driver/settings/operations';
import { createHttpClient } from '#/platform/http';
import { encode } from '#/platform/protobuf';
import { upload } from '#/platform/upload';
import { aesEncrypt } from '#/shell/common/salts';
import { aesDecryptV4, encryptToken, encryptV4 } from '#/shell/driver/request/token';
import { Daq } from '#/telemetry/tracer/messages';
import config from '#config';
import { drivers, type SampleDriver } from '#dev/samples/people';
import { askDriverService, mountGateway } from './testing';

/**
 * Both forms share this part of the path, so answers queued under it serve signed and wrapped
 * requests alike.
 */
const service = '/ossService/ossService/getOssAuthForApp';
const signed = config.V2_API + service;
const wrapped = config.V4_API + service;
const { clientId } = drivers[0];

// A token joins three fields with commas: the encrypted client id and time, the number of the
// salt, and the time again. The rows break one thing each, such as time 1 inside but 2 outside, or
// salt 3 used but 4 named.
test.each([
  ['none', undefined],
  ['of a stranger', encryptToken('stranger')],
  ['with another time inside', [aesEncrypt(`${clientId},1`, 3), 3, 2].join(',')],
  ['with another salt', [aesEncrypt(`${clientId},1`, 3), 4, 1].join(',')],
  ['with more fields', `${encryptToken(clientId)},1`],
])('a wrong token gets no data but the way to the login: %s', async (_, sign) => {
  mountGateway();
  expect(await askDriverService(signed, { sign })).toMatchObject({ ret: 0, data: null, errorCode: 2001 });
});

test('a right token gets data; the log shows what was sent and answered', async () => {
  const { log } = mountGateway();
  // No sign is given here and data is still expected, whereas the first row above sets sign to
  // undefined and is refused. Leaving the key out and setting it to undefined are different cases.
  const answer = await askDriverService(signed, { some: 'field' });
  expect(answer).toMatchObject({ ret: 1, data: { 'App-Code': 'sample-driver' } });
  expect(log).toEqual([expect.objectContaining({ path: signed, answer })]);
  expect(log[0].plain).toMatchObject({ some: 'field' });
  expect(log[0].headers).toMatchObject({ 'city-id': '1' });
});

test('a wrapped body gets a wrapped answer, also when it can not be opened', async () => {
  const { log, next } = mountGateway();
  const body = encryptV4(JSON.stringify({ clientId, name: '王建国' }));
  next({ path: wrapped, answer: { ret: 1, data: 'an answer' } });
  const answer = await askDriverService(wrapped, body);
  expect(aesDecryptV4(answer)).toEqual({ ret: 1, data: 'an answer' });
  expect(log[0].plain).toEqual({ clientId, name: '王建国' });
  // This body is a plain object, so it can't be opened; the refusal must still be encrypted, or
  // aesDecryptV4 could not read it.
  expect(aesDecryptV4(await askDriverService(wrapped, { clientId }))).toMatchObject({ ret: 0, data: null });
});

test('what one driver does changes nothing for another', async () => {
  mountGateway();
  const { getDriverCityInfo, submitChangeCity } = settings;
  const ask = (path: string, { clientId }: SampleDriver, body = {}) =>
    askDriverService(path, { sign: encryptToken(clientId), ...body });
  const cityNames = async () => {
    const answers = await Promise.all(drivers.map(driver => ask(getDriverCityInfo.path, driver)));
    return answers.map(({ data }) => data.cityName);
  };
  // The first two drivers start in the same city, so a change kept per city instead of per driver
  // would show in the second name below.
  expect(await cityNames()).toEqual(['北京市', '北京市', '成都市']);
  await ask(submitChangeCity.path, drivers[0], { destCityId: 2 });
  expect(await cityNames()).toEqual(['天津市', '北京市', '成都市']);
});

test('an operation without samples is named', async () => {
  mountGateway();
  expect(await askDriverService('/v2/some/thing')).toMatchObject({
    ret: 0,
    message: expect.stringContaining('/v2/some/thing'),
  });
});

test('the next answers of a path can be chosen', async () => {
  const { next } = mountGateway();
  // These entries are used up in order, one per request: two refusals (one wrapped, one signed),
  // the 502, the page, the delay. The last request finds none left and gets the usual answer.
  next({ path: service, answer: { ret: 0, message: '稍后再试' }, times: 2 });
  next({ path: service, status: 502 });
  next({ path: service, answer: '<html>' });
  next({ path: service, delay: 2000 });
  const body = encryptV4(JSON.stringify({ clientId }));
  expect(aesDecryptV4(await askDriverService(wrapped, body))).toEqual({ ret: 0, message: '稍后再试' });
  expect(await askDriverService(signed)).toEqual({ ret: 0, message: '稍后再试' });
  await expect(askDriverService(signed)).rejects.toThrow('502');
  expect(await askDriverService(signed)).toBe('<html>');
  // A limit of 20 ms against a delay of 2000 ms makes the client give up early, so the test stays
  // quick.
  await expect(createHttpClient({ timeout: 20 }).post(config.BASE_URL + signed)).rejects.toThrow('timeout');
  expect(await askDriverService(signed)).toMatchObject({ ret: 1 });
});

test('an uploaded picture is served again; without the right to upload it is not stored', async () => {
  const { handle } = mountGateway();
  const { data } = await askDriverService(signed, { code: '300' });
  const { 'Oss-UploadUrl': address, 'Oss-Auth': right, 'App-Code': app, prefix, acl } = data;
  const picture = { path: 'data:image/png;base64,iVBORw0=', object: `${prefix}1380_17.png`, acl, address };
  const headers = { 'App-Code': app, Connection: 'alive', 'Content-Type': 'multipart/form-data' };
  // The headers still lack Oss-Auth, the one difference from the upload that follows.
  expect(await upload({ ...picture, headers })).toMatchObject({ data: null });

  const stored = await upload<{ data: { furl: string } }>({
    ...picture,
    headers: { ...headers, 'Oss-Auth': right },
  });
  const served = await handle(new Request(`http://localhost${stored.data.furl}`));
  expect(served.headers.get('content-type')).toBe('image/png');
  // Eight base64 characters with one padding sign hold 6 - 1 = 5 bytes.
  expect((await served.arrayBuffer()).byteLength).toBe(5);
});

test('uploaded events are listed', async () => {
  const { events } = mountGateway();
  const batch = {
    dot: [{ event: 1, ts: 1_700_000_000_123, url: 'ViewPickUpList' }],
    risk: [{ is_rooted: false }],
  };
  await createHttpClient().post(`${config.LOG_ENGINE}/encryptLog`, encode(Daq, batch), {
    headers: { 'Content-Type': 'application/x-protobuf' },
  });
  // The time stamp needs more than 32 bits and is_rooted is false, so a cut number or a dropped
  // default value would fail here.
  expect(events).toEqual([batch]);
});
