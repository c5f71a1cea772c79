/** The common kit as sales pages use it: the same, but for what these files of our own change. */
export * from '../common';
export { StepperOld } from '../common/StepperOld';
export { DeletableTagRow as CheckList } from '../common/tags';
export { Button } from './Button';
export { commonStyles } from './commonStyles';
export {
  BottomMask,
  InfoPopup,
  type InfoPopupHandle,
  PopoverMenu,
  PriceNumber,
  SegmentedButtons,
  type SegmentedButtonsHandle,
  SegmentProgress,
} from './controls';
export { DropMsg } from './DropMsg';
export { QuotaFlexWrapTab, RankHeader, Segment, TabInfo } from './dataCards';
export { Filter, type SalesFilterData, type SalesFilterResult } from './Filter';
export { FlatPicker } from './FlatPicker';
export { Form } from './Form';
export { CustomData, CustomDataItem, FlexWrapQuotas, Quato } from './figureGrids';
export { FormCardPage, PickerForCrmBase } from './formRows';
export { Good } from './Good';
export { KZModal } from './KZModal';
export { ListAdapter } from './ListAdapter';
export {
  DottedLine,
  EmptyPlaceholder,
  LoadingHolder,
  NoDataText,
  renderDotted,
  TextHolder,
} from './placeholders';
export {
  AttentionQuota,
  DGridQuotas,
  DQuotaHorizontal,
  GridAttentionQuotas,
  GridQuotas,
  GridStoreQuotas,
  Quotas,
} from './quotas';
export { RichText } from './RichText';
export { RunningLamp } from './RunningLamp';
export { getImageUrl, StaticIcon } from './StaticIcon';
export { Store } from './Store';
export { SalesSearchBar, SearchHeader } from './searchBars';
export { Tabs } from './Tabs';
export { NavigationBarFrame, PageHeader, type PageHeaderProps } from './titleBars';
