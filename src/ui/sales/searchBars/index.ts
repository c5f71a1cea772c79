export { SalesSearchBar, type SalesSearchBarProps } from './SalesSearchBar';
export { SearchHeader, type SearchHeaderProps } from './SearchHeader';
