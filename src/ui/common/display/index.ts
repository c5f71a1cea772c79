export { CellRow, type CellRowProps } from './CellRow';
export { CountBadge, type CountBadgeProps } from './CountBadge';
export { CountUp, type CountUpHandle, type CountUpProps } from './CountUp';
export { Tip, type TipProps } from './Tip';
