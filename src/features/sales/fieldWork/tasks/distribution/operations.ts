import { operation } from '#/shell/sales/operation';
import type { ServiceArea, TargetOptions, TaskCompany, TaskOptions } from './records';

const quiet = { loading: false };

/** How managers hand tasks and targets to their salespeople. */
export const distributionOperations = {
  getAreaInfo: operation<ServiceArea[]>(quiet),
  getCompanyListByAreaId: operation<{
    area_data?: ServiceArea;
    company_data?: { company_list?: TaskCompany[] };
  }>(quiet),

  /** Merchants are collected before a task is given for them. */
  getPrepareCompanyList: operation<{ company_list?: TaskCompany[]; total?: number }>(quiet),
  opPrepareTaskCompany: operation(),
  getTaskOb: operation<TaskOptions>(quiet),
  /** Answers what to tell the manager. */
  assignTaskToBd: operation<
    string,
    {
      task_type?: number | string;
      task_end_time?: number | string;
      bd_position_id?: number | string;
      mock_position_id?: number | string;
      company_ids?: string;
    }
  >({ once: true, asSalesperson: true }),
  /** The merchants of one salesperson's tasks. */
  getBdTaskCompanyList: operation<{ company_list?: TaskCompany[]; total?: number; count?: number }>(quiet),

  jobAssignEntry: operation<{ task_entry_is_on?: number; target_entry_is_on?: number }>(),
  targetInitData: operation<TargetOptions>(),
};
