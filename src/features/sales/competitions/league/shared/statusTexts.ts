type Texts = Record<string, string | undefined>;

/** How an invitation into a team stands, for who got it and for who sent it. */
export const GroupReceiveStatus: Texts = { 0: '待处理', 1: '已接受', 2: '已拒绝', 3: '已过期' };
export const GroupSendStatus: Texts = { 0: '待处理', 1: '对方已接受', 2: '对方已拒绝', 3: '已过期' };

/** How a challenge stands. */
export const PKReceiveStatus: Texts = {
  1: '待处理',
  2: '已接受',
  3: '已拒绝',
  4: '已过期',
  5: '对方已撤回',
  6: '已结算',
};
export const PKSendStatus: Texts = {
  1: '待处理',
  2: '对方已接受',
  3: '对方已拒绝',
  4: '已过期',
  5: '已撤回',
  6: '已结算',
};
