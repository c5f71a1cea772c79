import type { Host } from '#/platform/host/contract';

export const host = { system: 'android', closeContainer() {} } as unknown as Host;
