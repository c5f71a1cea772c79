import type { Id } from '#/platform/navigation';

export interface Category {
  id: Id;
  name?: string;
  /** Of a category in another one. */
  parent_id?: Id;
}

/** Its texts hold spans around the words that were searched. */
export interface Article {
  knowledge_id?: Id;
  recommend?: Id;
  highlight_title?: string;
  highlight_desc?: string;
  c_t?: string;
}

export interface AreaGoods {
  pic?: string;
  sku_name?: string;
  /** 1 where the buyers recommend it. */
  purchase_recommend?: Id;
  /** What is written about it; 0 where there is nothing. */
  knowledge_id?: number;
}
