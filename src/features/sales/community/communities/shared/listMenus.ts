import { FILTER_TYPES } from '#/features/sales/blocks/merchantFilter/MerchantFilterBar';

/** The menus above communities, and above clues to new ones. */
export const listMenus = [FILTER_TYPES.common_use_filter, FILTER_TYPES.sort];
