export { CommonTask, type TaskTypeItem } from './CommonTask';
export { TaskCard, type TaskCardItem } from './TaskCard';
export { TaskQuota, type TaskQuotaItem } from './TaskQuota';
export { TaskStatus } from './TaskStatus';
export { TaskTip, TaskTips } from './TaskTips';
