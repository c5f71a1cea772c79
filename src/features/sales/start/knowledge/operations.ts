/*
 * Types the requests of the knowledge pages: the first type argument is the answer, the second
 * what the caller sends, with void where nothing is sent. Lists are optional in the answers, so a
 * page must cope with their absence.
 */
import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { AreaGoods, Article, Category } from './records';

interface ArticleQuery {
  offset: number;
  keywords?: string;
  category1?: Id;
  /** 0 for all of the first one. */
  category2?: Id;
}

interface GoodsPage {
  currPage: number;
  pageSize: number;
}

export const knowledgeOperations = {
  searchKnowledgeContent: operation<{ list?: Article[] }, ArticleQuery>(),
  getCategory1Detail: operation<{ data?: Category[] }, void>(),
  getCategory2Detail: operation<{ data?: Category[] }, { parent_id: Id }>(),
  goodsKnowledge: operation<{ list?: AreaGoods[] }, GoodsPage>(),
  purchaseSkuRecommend: operation<{ list?: AreaGoods[] }, GoodsPage>(),
  goodsAreaSearchSku: operation<{ list?: AreaGoods[] }, { keyword: string }>(),
};
