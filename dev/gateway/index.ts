import config from '#config';
import { createDriverService } from './driverService';
import { createLogEngine } from './logEngine';
import { createPictureStore, PICTURES_PATH, UPLOAD_PATH } from './pictureStore';
import { createSalesService, SALES_PATH } from './salesService';
import { sampleParams } from './sampleParams';
import type { Service } from './service';
import { PAY_PATH, webPage, withHost } from './webPages';

const KEPT = 200;
const PARAMS_PATH = '/params/';
const IMAGES_PATH = config.IMG_PREFIX.replace(config.BASE_URL, '');

interface LoggedRequest {
  path: string;
  headers: Record<string, string>;
  /** As sent, and out of its wrapping. */
  body: string;
  plain: unknown;
  answer?: unknown;
}

/** What the next requests to a path get in place of their own answer. */
interface Plan {
  /** The path or its end. */
  path: string;
  /** A text travels as it is, a record as that service's answers do. */
  answer?: unknown;
  status?: number;
  /** The service does what it is asked for, but its answer gets lost on the way. */
  lost?: boolean;
  /** Milliseconds before the answer. */
  delay?: number;
  /** How many requests, 1 unless given. */
  times?: number;
}

async function textOf(request: Request) {
  const type = request.headers.get('content-type') ?? '';
  if (/json|text/.test(type)) return request.text();
  return `${(await request.arrayBuffer()).byteLength} bytes of ${type}`;
}

/** Handlers may go on to change what they were given and what they gave. */
const snapshot = (record: unknown) => record && JSON.parse(JSON.stringify(record));

function wait(milliseconds: number, signal: AbortSignal) {
  signal.throwIfAborted();
  return new Promise((resolve, reject) => {
    setTimeout(resolve, milliseconds);
    signal.addEventListener('abort', () => reject(signal.reason));
  });
}

function respond(body: unknown, status = 200) {
  if (typeof body === 'string' || body instanceof Uint8Array) {
    return new Response(body as BodyInit, { status });
  }
  return Response.json(body, { status });
}

const imageHeaders = { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=600' };

/**
 * The services that the apps talk to, with sample data and a state of their own. `drawImage` gives the static images as
 * SVG; page tests do without, since browsers ask their server for them.
 */
export function createGateway(drawImage = (_path: string) => '') {
  const log: LoggedRequest[] = [];
  const plans: Plan[] = [];
  const events: Parameters<typeof createLogEngine>[0] = [];
  const pictures = new Map<string, File>();
  const paidBills = new Set<string>();

  const driver = createDriverService();
  const sales = createSalesService(paidBills);
  const logEngine = createLogEngine(events);
  const pictureStore = createPictureStore(pictures);

  function serviceFor(path: string): Service {
    if (path === UPLOAD_PATH) return pictureStore;
    if (config.BASE_URL + path === `${config.LOG_ENGINE}/encryptLog`) return logEngine;
    return path.startsWith(`${SALES_PATH}/`) ? sales : driver;
  }

  function next(plan: Plan) {
    plans.push({ times: 1, ...plan });
  }

  function takePlan(path: string) {
    const plan = plans.find(candidate => path.endsWith(candidate.path));
    if (plan?.times && --plan.times === 0) plans.splice(plans.indexOf(plan), 1);
    return plan;
  }

  async function serve(path: string, request: Request) {
    const service = serviceFor(path);
    const body = await textOf(request.clone());
    const plain = await service.read(path, request);
    const headers = Object.fromEntries(request.headers);
    const entry: LoggedRequest = { path, headers, body, plain: snapshot(plain) };
    log.push(entry);
    if (log.length > KEPT) log.shift();

    const plan = takePlan(path);
    if (plan?.delay) await wait(plan.delay, request.signal);
    const planned = plan && ('answer' in plan || plan.status);
    const answer = planned
      ? (plan.answer ?? '')
      : withHost(await service.answer(path, request.headers, plain), new URL(request.url));
    entry.answer = snapshot(answer);
    if (plan?.lost) return respond('', 504);
    const sealed = typeof answer === 'string' || !service.seal ? answer : service.seal(path, answer);
    return respond(sealed, plan?.status);
  }

  /** What is only looked at: what happened here, sample parameters, pictures and web pages. */
  async function lookUp(path: string) {
    if (path === '/log') return respond(log);
    if (path === '/events') return respond(events);
    if (path.startsWith(PARAMS_PATH)) {
      const [module, page] = path.slice(PARAMS_PATH.length).split('/');
      return respond(await sampleParams(module, page));
    }
    if (path.startsWith(IMAGES_PATH)) return new Response(drawImage(path), { headers: imageHeaders });
    if (path.startsWith(PICTURES_PATH)) {
      const picture = decodeURIComponent(path.slice(PICTURES_PATH.length));
      if (pictures.has(picture)) return new Response(pictures.get(picture));
      // Sample data name pictures that nobody has uploaded.
      return new Response(drawImage(picture), { headers: imageHeaders });
    }
    return webPage(path);
  }

  /** Answers a request below the gateway's address. */
  async function handle(request: Request) {
    const path = new URL(request.url).pathname.replace(config.BASE_URL, '');
    const found = request.method === 'GET' && (await lookUp(path));
    if (found) return found;
    if (path === '/next') {
      next(await request.json());
      return respond({ ret: 1 });
    }
    if (path.startsWith(PAY_PATH)) {
      paidBills.add(path.slice(PAY_PATH.length));
      return respond({ ret: 1 });
    }
    return serve(path, request);
  }

  /** Page tests say themselves what was paid: their web pages ask the browser's server. */
  return { handle, next, log, events, paidBills };
}

export type Gateway = ReturnType<typeof createGateway>;
