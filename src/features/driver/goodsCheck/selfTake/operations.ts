import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const selfTakeOperations = {
  queryDirectTakeSelf: operation(`${V2_API}/verifyConfirmService/verifyConfirmService/getSelfTakeGoodsList`, {
    loading: false,
  }),
  bindChannelBySelf: operation(`${V2_API}/verifyConfirmService/verifyConfirmService/receiveChannelCode`, {
    loading: false,
  }),
  receiveGoodsBySelf: operation(`${V2_API}/verifyConfirmService/verifyConfirmService/selfTakeConfirm`, {
    loading: false,
  }),
};
