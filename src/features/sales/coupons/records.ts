type Flag = boolean | number | string;

/** Whether the store was found to be what it says it is. */
export interface StoreCheck {
  /** 1: it was. */
  status?: number | string;
  status_name?: string;
  customer_phone?: string;
}

/** Whether the salesperson may send coupons to a merchant. */
export interface CouponRights {
  is_coupon_user?: Flag;
  /** 0: a merchant with risks, who gets none. */
  is_preferential?: number | string;
  company_risk?: Flag;
  company_real_check?: StoreCheck;
}
