/** What a road master can do with a driver, and the state that it leads to. */
export interface Step {
  name: string;
  status: number;
  /** What he is asked first, with the driver's name behind it. */
  question?: string;
}

export const ENABLED = 1;

const unbind: Step = { name: '解除绑定', status: 3, question: '确定解除绑定' };

/** By their number at the service. */
export const driverStates: readonly { name: string; steps: readonly Step[] }[] = [
  { name: '待审核', steps: [{ name: '审核通过', status: ENABLED }] },
  { name: '已启用', steps: [unbind, { name: '禁用Ta', status: 2, question: '确定禁用' }] },
  { name: '已禁用', steps: [unbind, { name: '启用Ta', status: ENABLED }] },
  { name: '解除绑定', steps: [] },
];
