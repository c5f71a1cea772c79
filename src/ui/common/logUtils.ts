const levels = ['log', 'info', 'warn', 'error'] as const;
type Level = (typeof levels)[number];

let isOpen = true;

/** Writes to the developer's console at a level; any other name writes as "log". */
const getLogFuncWithType =
  (level: string = 'log') =>
  (...entry: unknown[]) => {
    if (isOpen) console[levels.find(known => known === level) ?? 'log'](...entry);
  };

function logStart(title?: string, level?: string) {
  const write = getLogFuncWithType(level);
  write('');
  if (title) write('======', title, '========');
  else write('='.repeat(23));
}

function logEnd(level?: string) {
  const write = getLogFuncWithType(level);
  write('='.repeat(27));
  write('');
}

function formatPrint(level: string, title?: string, ...rest: unknown[]) {
  logStart(title, level);
  getLogFuncWithType(level)(...rest);
  logEnd(level);
}

const framed =
  (level: Level) =>
  (title?: string, ...rest: unknown[]) =>
    formatPrint(level, title, ...rest);

/** Notices of the kit for developers. */
export const logUtils = {
  setLogOpen(on: boolean) {
    isOpen = on;
    return logUtils;
  },
  log: getLogFuncWithType('log'),
  info: getLogFuncWithType('info'),
  warn: getLogFuncWithType('warn'),
  error: getLogFuncWithType('error'),
  formatLog: framed('log'),
  formatInfo: framed('info'),
  formatWarn: framed('warn'),
  formatError: framed('error'),
  logStart,
  logEnd,
  formatPrint,
  getLogFuncWithType,
};
