import { AxiosError } from 'axios';
import { network } from '#/platform/http';
import { phoneState } from './phoneState';

/** Lets requests fail while the phone has no network. */
export function cutRequestsWhenOffline() {
  const { send } = network;
  network.send = async request => {
    if (phoneState.get().options.network !== 'none') return send(request);
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, request);
  };
}
