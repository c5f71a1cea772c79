export interface DemandGoods {
  sku_id?: number | string;
  sku_name?: string;
  sku_img?: string;
}
