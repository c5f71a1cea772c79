import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import { uploadOperations } from '#/shell/driver/operations';
import config from '#config';
import type { PortraitChange, PortraitField, PortraitGroup } from './records';

const { V2_API } = apiConstant;
const service = `${V2_API}/driverExperienceService/driverExperienceService`;

export const operations = {
  getExperienceList: operation<{ titleName?: string; taskList?: PortraitGroup[] }>(
    `${service}/getCompanyPortraitPage`,
  ),
  getExperienceHistory: operation<{ taskList?: PortraitChange[] }>(
    `${V2_API}${config.EXPERIENCE_HISTORY_PATH}`,
  ),
  ...uploadOperations,
  getExperienceModify: operation<{ titleName?: string; changeInformation?: PortraitField }>(
    `${service}/getFiledValue`,
  ),
  getFiledValue: operation<void>(`${service}/submitCompanyPortrait`, { once: true }),
};
