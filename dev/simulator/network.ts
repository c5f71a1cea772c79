import { AxiosError } from 'axios';
import { network } from '#/platform/http';
import { phoneState } from './phoneState';

/** Half of what a slow network adds to a request, there as well as back. */
const slowRoad = () => new Promise(resolve => setTimeout(resolve, 150 + Math.random() * 600));

/** Lets requests take as long as the phone's network needs, and fail while there is none. */
export function followNetwork() {
  const { send } = network;
  network.send = async request => {
    const kind = phoneState.get().options.network;
    if (kind === 'none') throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, request);
    if (kind !== '3g') return send(request);
    await slowRoad();
    const answer = await send(request);
    await slowRoad();
    return answer;
  };
}
