export { SortableTable, type SortableTableProps } from './SortableTable';
export { SortMark } from './SortMark';
export { Table, type TableCell, type TableProps } from './Table';
export { TableBean } from './TableBean';
