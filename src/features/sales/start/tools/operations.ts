import { operation } from '#/shell/sales/operation';
import type { ToolList } from './shared/records';

export const toolsOperations = { getToolList: operation<ToolList, void>({ loading: false }) };
