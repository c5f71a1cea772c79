import { operation } from '#/shell/common/operation';

export const operations = {
  getHelpCategoryList: operation('/external/helpCenterService/helpCenterService/getHelpCategoryList'),
  getHelpList: operation('/external/helpCenterService/helpCenterService/getHelpList'),
};
