export {
  CustomData,
  CustomDataItem,
  type CustomDataItemProps,
  type CustomDataProps,
  type CustomFigure,
} from './CustomData';
export { figureCells } from './FigureGrid';
export { FlexWrapQuotas, type FlexWrapQuotasProps, Quato, type QuatoProps } from './FlexWrapQuotas';
