import { setTimeout as wait } from 'node:timers/promises';

import { HttpError, type ServerAnswer, type ServerRequest, type Service } from './service';
import type { TestClock } from './testClock';

/** What happens to requests whose path begins with `path`. Of several that fit, the first is used. */
export interface TestSwitch {
  path: string;
  method?: string;
  /** How many requests the switch affects; without a number, all until the switches are cleared. */
  times?: number;
  delayMilliseconds?: number;
  /** Keeps the answer back until the test releases it, so that the test can look at the loading state at leisure. */
  hold?: boolean;
  /** Answers with this status in place of the service. */
  status?: number;
  /** The answer's body; without it, the usual form of an error. */
  body?: string | object;
  /** Breaks the connection without an answer, as a server that is down would. */
  drop?: boolean;
}

/** A request as the app sent it. */
export interface SeenRequest {
  method: string;
  path: string;
  query: string;
  headers: Record<string, string | string[] | undefined>;
  body: string;
}

/** Tells the server to close the connection without an answer. */
export class DroppedConnection extends Error {}

/**
 * Fault injection for tests. It comes before all services and answers `/_test/…`: `switches` (POST a `TestSwitch`,
 * DELETE all), `held` (DELETE lets all held answers go), `clock` (POST {now}, DELETE), `requests` (GET, DELETE).
 */
export function createTestSwitches(clock: TestClock): Service {
  let switches: TestSwitch[] = [];
  let held: (() => void)[] = [];
  let seen: SeenRequest[] = [];

  /** Releases the held answers. The other effects of their switches still apply, also to later requests. */
  function letGo() {
    for (const one of switches) one.hold = false;
    held.forEach((go) => go());
    held = [];
  }

  async function control(request: ServerRequest): Promise<ServerAnswer> {
    switch (`${request.method} ${request.path}`) {
      case 'POST /_test/switches':
        switches.push((await request.json()) as TestSwitch);
        return { status: 204 };
      case 'DELETE /_test/switches':
        letGo();
        switches = [];
        return { status: 204 };
      case 'DELETE /_test/held':
        letGo();
        return { status: 204 };
      case 'POST /_test/clock': {
        const { now } = (await request.json()) as { now: string | number };
        const milliseconds = new Date(now).getTime();
        if (Number.isNaN(milliseconds)) throw new HttpError(400, `"${now}" isn't a time`);
        clock.set(milliseconds);
        return { status: 204 };
      }
      case 'DELETE /_test/clock':
        clock.reset();
        return { status: 204 };
      case 'GET /_test/requests':
        return { status: 200, body: seen };
      case 'DELETE /_test/requests':
        seen = [];
        return { status: 204 };
      default:
        throw new HttpError(404, 'There is no such test switch');
    }
  }

  return {
    name: 'test switches',
    async handle(request) {
      if (request.path.startsWith('/_test/')) return control(request);

      const { method, path, query, headers } = request;
      seen.push({ method, path, query, headers, body: (await request.body()).toString('utf8') });

      const active = switches.find(
        (one) => path.startsWith(one.path) && (!one.method || one.method === method) && one.times !== 0,
      );
      if (!active) return undefined;
      if (active.times) active.times -= 1;
      if (active.delayMilliseconds) await wait(active.delayMilliseconds);
      if (active.hold) await new Promise<void>((go) => held.push(go));
      if (active.drop) throw new DroppedConnection();
      if (!active.status) return undefined;
      if (active.body === undefined) throw new HttpError(active.status, 'Refused by a test switch');
      return { status: active.status, body: active.body };
    },
  };
}
