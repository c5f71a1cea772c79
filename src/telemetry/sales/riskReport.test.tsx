import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { host } from '#/platform/host';
import { shared } from '#/platform/shared';
import { sendRiskReport } from './riskReport';

test('the report tells of the phone, the person and the place; without a place nothing is sent', async () => {
  const requestRisk = vi.fn();
  shared.tracer = { page: vi.fn(), click: vi.fn(), updateParam: vi.fn(), requestRisk };
  const position = vi.spyOn(host.location, 'position');
  position.mockResolvedValueOnce({
    location: { latitude: 39.9, longitude: 116.4, address: '' },
    reGeocode: { locationDescribe: '' },
  });
  vi.spyOn(Linking, 'canOpenURL').mockRejectedValue(new Error('Unable to open URL'));
  const report = await sendRiskReport({ sales_id: 7, device_id: 'd1' }, { device_name: 'other', imei: 'x' });
  expect(report).toMatchObject({
    lat: 39.9,
    uid: 7,
    device_id: 'd1',
    device_name: 'other',
    build_display: '812x375',
    wechat_exist: false,
  });
  expect(report.imei).not.toBe('x');
  expect(requestRisk).toHaveBeenCalledExactlyOnceWith(report);

  vi.spyOn(console, 'error').mockImplementation(() => {});
  position.mockRejectedValueOnce(new Error('未知异常'));
  await expect(sendRiskReport({}, {})).rejects.toThrow('未知异常');
  expect(requestRisk).toHaveBeenCalledOnce();
});
