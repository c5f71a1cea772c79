import { isEmpty } from '#/platform/functions';

/** What a push message carries. Its other fields are the page's affair. */
export interface PushPayload {
  global_msg_id?: string | number;
  module?: string;
  page?: string;
  /** A whole route, in place of module and page. */
  jump_url?: string;
  params?: unknown;
  panel?: unknown;
  [field: string]: unknown;
}

/** Records may arrive as their JSON text. Undefined if there is none to read. */
function readRecord(value: unknown): Record<string, unknown> | undefined {
  if (typeof value === 'object') return (value as Record<string, unknown>) ?? undefined;
  if (typeof value !== 'string') return undefined;
  try {
    return readRecord(JSON.parse(value));
  } catch {
    return undefined;
  }
}

/** The message itself, without the wrapping that some ways of delivery add. */
export function readPayload(payload: unknown): PushPayload | undefined {
  const record = readRecord(payload);
  const message = isEmpty(record?.extras) ? record : readRecord(record?.extras);
  return message && { ...message, params: readRecord(message.params), panel: readRecord(message.panel) };
}

/** The page that a push message opens, and what it hands to it. */
export function getPageAndMore(payload: unknown) {
  const extras = readPayload(payload) ?? {};
  const { params = {}, panel, jump_url, module, page } = extras;
  return { params, panel, route: jump_url || `${module}/${page}`, extras };
}
