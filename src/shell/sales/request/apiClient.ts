import type { AxiosError } from 'axios';
import { laidOver } from '#/platform/functions';
import { createHttpClient } from '#/platform/http';
import { createApiClient } from '#/shell/common/apiClient';
import { loading } from '#/shell/common/loading';
import { sendOnce } from '#/shell/common/sendOnce';
import { subjectOf } from '#/shell/common/subject';
import { BASE_URL } from '../environment';
import { takeRefusal } from '../face/faceQueue';
import { nativeBridge } from '../nativeBridge';
import { navigatorRegistry } from '../navigatorRegistry';
import { pathOf, type SalesOperation } from '../operation';
import { sessionInfo, whoWorks } from '../session';
import { type Answered, answered, type Request, type RequestOptions, unanswered } from './answers';
import { commonRequestFields } from './commonFields';
import { mockFields } from './mockIds';
import { encryptToken, isSigned, sign } from './token';

// biome-ignore lint/suspicious/noExplicitAny: `callsOf` names the answer's type
type ApiFunction = (params?: object, options?: RequestOptions) => Promise<any>;

const client = createHttpClient({
  baseURL: BASE_URL,
  timeout: 10_000,
  headers: { 'Content-Type': 'application/json' },
  responseType: 'json',
  withCredentials: true,
});

function bodyOf(operation: SalesOperation, params: object, extra?: object) {
  const body = {
    ...laidOver(commonRequestFields(), params),
    encrypt_token: encryptToken(),
    ...extra,
    ...(operation.asSalesperson ? mockFields() : undefined),
  };
  return isSigned(body) ? { ...body, sign: sign(body) } : body;
}

async function send(
  path: string,
  operation: SalesOperation,
  params: object,
  options: RequestOptions & Pick<Request, 'page'>,
  extra?: object,
) {
  const showLoading = options.showLoading ?? operation.loading;
  if (showLoading) loading.add();
  const request = {
    path,
    once: operation.once !== undefined,
    token: sessionInfo.app.token,
    user: whoWorks(),
    params: options.reportParams ?? params,
    ...options,
  };
  try {
    const body = bodyOf(operation, params, extra);
    const response = await client.post<Answered>(path, body, { once: request.once });
    return { answer: response.data, request };
  } catch (failure) {
    return unanswered(failure as AxiosError<Answered>, request);
  } finally {
    if (showLoading) loading.remove();
  }
}

/** Gives the key of the page that asks. */
function pageOnScreen() {
  let key: string | undefined;
  // The first page of a module may ask before its navigator is there.
  queueMicrotask(() => {
    key = navigatorRegistry.visibleRoute()?.key;
  });
  return () => key;
}

function call(name: string, operation: SalesOperation): ApiFunction {
  const path = pathOf(name, operation);
  const sendFor = async (params: object, options: RequestOptions) => {
    const page = pageOnScreen();
    const ask = async (extra?: object) => {
      const { answer, request } = await send(path, operation, params, { ...options, page }, extra);
      return answered(answer, request);
    };
    try {
      return await ask();
    } catch (failure) {
      // The registration of a face can't wait for a face check.
      if (name === 'entryFace') throw failure;
      return takeRefusal(failure, ask, page());
    }
  };
  return (params = {}, options = {}) =>
    operation.once
      ? sendOnce({
          name,
          params,
          about: subjectOf({ ...params, ...options.about }, operation.once),
          accepts: operation.accepts,
          undoes: operation.undoes,
          whoAsks: whoWorks,
          send: () => sendFor(params, options),
          alert: nativeBridge.alertInTurn,
        })
      : loading.request(quietLoad =>
          sendFor(
            params,
            quietLoad
              ? { ...options, showLoading: false, isSilent: options.isSilent || quietLoad.wasTold }
              : options,
          ),
        );
}

/** Every service operation of the sales apps by its name. */
export const { apiClient, installOperations } = createApiClient(call);
