import { expect, test, vi } from 'vitest';
import { logUtils } from './logUtils';

test('a framed notice is written at its level while the log is open', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  logUtils.setLogOpen(false).formatWarn('Filter', 'message');
  expect(warn).not.toHaveBeenCalled();
  logUtils.setLogOpen(true).formatWarn('Filter', 'message');
  expect(warn.mock.calls).toEqual([
    [''],
    ['======', 'Filter', '========'],
    ['message'],
    ['='.repeat(27)],
    [''],
  ]);
});
