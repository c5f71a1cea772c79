export {
  QuotaFlexWrapTab,
  type QuotaFlexWrapTabProps,
  TabInfo,
  type TabInfoItem,
  type TabInfoProps,
} from './figures';
export { Header, type HeaderProps } from './Header';
export { RankHeader, type RankHeaderProps, type Ranking } from './RankHeader';
export { Segment, type SegmentProps } from './Segment';
