import { emit } from '#/platform/events';

/** Sets the count over a home tab's icon: a number, or a text such as "99+". */
export function updateMessage({
  msgCount = 0,
  screen = '',
}: {
  msgCount?: number | string;
  screen?: string;
}) {
  if (screen) emit('MessageUpdate', { msgCount, screen });
}
