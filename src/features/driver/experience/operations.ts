import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import { uploadOperations } from '#/shell/driver/operations';
import config from '#config';
import type { PortraitChange, PortraitCorrection, PortraitField, PortraitGroup } from './records';

const { V2_API } = apiConstant;
const service = `${V2_API}/driverExperienceService/driverExperienceService`;

export const operations = {
  getExperienceList: operation<{ titleName?: string; taskList?: PortraitGroup[] }, PageParams>(
    `${service}/getCompanyPortraitPage`,
  ),
  getExperienceHistory: operation<{ taskList?: PortraitChange[] }, void>(
    `${V2_API}${config.EXPERIENCE_HISTORY_PATH}`,
  ),
  ...uploadOperations,
  getExperienceModify: operation<{ titleName?: string; changeInformation?: PortraitField }, PageParams>(
    `${service}/getFiledValue`,
  ),
  getFiledValue: operation<void, PageParams & PortraitCorrection>(`${service}/submitCompanyPortrait`, {
    once: cardIds,
  }),
};
