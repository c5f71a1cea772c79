import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import { uploadOperations } from '#/shell/driver/operations';
import config from '#config';

const { V2_API } = apiConstant;

export const operations = {
  getExperienceList: operation(
    `${V2_API}/driverExperienceService/driverExperienceService/getCompanyPortraitPage`,
  ),
  getExperienceHistory: operation(`${V2_API}${config.EXPERIENCE_HISTORY_PATH}`),
  ...uploadOperations,
  getExperienceModify: operation(`${V2_API}/driverExperienceService/driverExperienceService/getFiledValue`),
  getFiledValue: operation(`${V2_API}/driverExperienceService/driverExperienceService/submitCompanyPortrait`),
};
