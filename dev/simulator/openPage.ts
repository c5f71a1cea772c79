import type { PageParams } from '#/platform/navigation';
import config from '#config';
import { start } from './services/containers';

/** Opens a page by its name. Without parameters it gets those that the sample gateway has for it. */
export async function openPage(module: string, page = '', params: PageParams = {}) {
  const given = page === '' || Object.keys(params).length > 0;
  const samples = given
    ? params
    : await fetch(`${config.BASE_URL}/params/${module}/${page}`).then(answer => answer.json());
  start(module, { ...samples, page });
}
