export { leaveInput, useLeaveInput } from '#/shell/common/leaveInput';
