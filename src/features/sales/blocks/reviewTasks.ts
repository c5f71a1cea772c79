interface ReviewTask {
  title: string;
  subTitle: string;
}

const reason = '为避免影响用户下单，尽快核实商户信息';

/** Tasks to review something about a merchant, by their type. */
export const reviewTasks: Record<string, ReviewTask | undefined> = {
  13: { title: '新注册门店审核', subTitle: '审核成功后，门店即可通过认证' },
  14: { title: '信息变更审核', subTitle: reason },
  15: { title: '二次逼单', subTitle: reason },
};
