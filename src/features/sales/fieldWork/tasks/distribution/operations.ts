import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { ServiceArea, TargetOptions, TaskCompany, TaskOptions } from './records';

const quiet = { loading: false };

/** Which merchants the map shows: of one status, and of these kinds. */
interface MapFilter {
  company_status: number;
  company_main_type: readonly number[];
}

/** How managers hand tasks and targets to their salespeople. */
export const distributionOperations = {
  getAreaInfo: operation<ServiceArea[], MapFilter>(quiet),
  getCompanyListByAreaId: operation<
    { area_data?: ServiceArea; company_data?: { company_list?: TaskCompany[] } },
    MapFilter & {
      center_point: { lat: Id; lon: Id };
      /** Corners of the map as texts. */
      left_top_point: string;
      right_bottom_point: string;
      area_id?: Id;
    }
  >(quiet),

  /** Merchants are collected before a task is given for them. */
  getPrepareCompanyList: operation<{ company_list?: TaskCompany[]; total?: number }, void>(quiet),
  opPrepareTaskCompany: operation<unknown, { op_type: number; company_ids: string }>(),
  getTaskOb: operation<TaskOptions, void>(quiet),
  /** Answers what to tell the manager. */
  assignTaskToBd: operation<
    string,
    {
      task_type?: Id;
      task_end_time?: Id;
      bd_position_id?: Id;
      mock_position_id?: Id;
      company_ids?: string;
    }
  >({ once: ['task_type', 'company_ids'], asSalesperson: true }),
  /** The merchants of one salesperson's tasks. */
  getBdTaskCompanyList: operation<
    { company_list?: TaskCompany[]; total?: number; count?: number },
    {
      bd_position_id?: Id;
      task_status?: Id;
      page: number;
      page_size: number;
      is_service_object_pirvate?: Id;
    }
  >(quiet),

  jobAssignEntry: operation<{ task_entry_is_on?: number; target_entry_is_on?: number }, void>(),
  targetInitData: operation<TargetOptions, void>(),
};
