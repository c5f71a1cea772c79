export { AnswerSheetContent, type AnswerSheetContentProps } from './AnswerSheetContent';
export { type AnswerSheetOptions, popUpAnswerSheet } from './popUpAnswerSheet';
export type * from './records';
