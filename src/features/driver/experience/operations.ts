import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import { uploadOperations } from '#/shell/driver/operations';
import config from '#config';
import type { PortraitChange, PortraitCorrection, PortraitField, PortraitGroup } from './records';

const { V2_API } = apiConstant;
const service = `${V2_API}/driverExperienceService/driverExperienceService`;

/**
 * A link names the store and the field in words of the service's own. All else is what the driver says, and where. A number
 * is only a place in a list.
 */
const linkFields = /^(?!modifyContent|imageList|longitude|latitude|\d)/;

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
    once: linkFields,
  }),
};
