export { DottedLine, renderDotted } from './DottedLine';
export { EmptyPlaceholder, type EmptyPlaceholderProps } from './EmptyPlaceholder';
export { LoadingHolder, type LoadingHolderProps } from './LoadingHolder';
export { NoDataText, type NoDataTextProps } from './NoDataText';
export { TextHolder, type TextHolderProps } from './TextHolder';
