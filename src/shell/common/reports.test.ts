import { expect, test, vi } from 'vitest';
import { host } from '#/platform/host';
import { captureException } from './reports';

test('a failure leaves its name, its text and its place in the code, and no secrets', () => {
  const log = vi.spyOn(host, 'log').mockReturnValue();
  const failure = new TypeError('Cannot read https://crm.sample/app/detail?atoken=secret-1&id=7');
  captureException(failure, {
    extra: { params: { crm_face_photo: 'secret-2', company_id: 800100 }, body: '{"password":"secret-3"}' },
  });
  const [[line]] = log.mock.calls;
  const { name, message, stack, extra } = JSON.parse(line);
  expect({ name, message, extra }).toEqual({
    name: 'TypeError',
    message: 'Cannot read https://crm.sample/app/detail',
    extra: { params: { company_id: 800100 }, body: '{}' },
  });
  expect(stack).toContain('reports.test');
  expect(line).not.toContain('secret');
});
