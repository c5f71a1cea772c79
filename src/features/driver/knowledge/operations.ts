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

/** A category, or what was searched for. */
export interface ArticleSearch {
  title: string;
  searchType?: string;
  categoryId: Id;
}

export const operations = {
  getHelpCategoryList: operation<HelpCategory[], { categoryId: Id }>(`${service}/getHelpCategoryList`),
  getHelpList: operation<{ list: Article[] }, ArticleSearch & { currPage: number; pageSize: number }>(
    `${service}/getHelpList`,
  ),
};
