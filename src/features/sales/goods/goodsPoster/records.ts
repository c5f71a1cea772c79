export interface GoodsShare {
  /** Texts to send along with the poster. */
  poster_share_copywriting_templates?: string[];
  /** Two lines. */
  poster_marketing_slogan?: string[];
  distributor_name?: string;
  distributor_phone?: string;
  /** The address of the mini-program's code. */
  qr_code_url?: string;
}
