export { SortableTable, type SortableTableProps } from './SortableTable';
export { SortMark } from './SortMark';
export { Table, type TableProps } from './Table';
export { TableBean } from './TableBean';
