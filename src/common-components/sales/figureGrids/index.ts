export {
  CustomData,
  CustomDataItem,
  type CustomDataItemProps,
  type CustomDataProps,
  type CustomFigure,
} from './CustomData';
export { FlexWrapQuotas, type FlexWrapQuotasProps, Quato, type QuatoProps } from './FlexWrapQuotas';
