import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';

const service = '/external/helpCenterService/helpCenterService';

export interface HelpCategory {
  id: Id;
  name: string;
}

export interface Article {
  title: string;
  /** When it was written. */
  cT?: string;
  desc?: string;
  h5Url: string;
}

export const operations = {
  getHelpCategoryList: operation<HelpCategory[]>(`${service}/getHelpCategoryList`),
  getHelpList: operation<{ list: Article[] }>(`${service}/getHelpList`),
};
