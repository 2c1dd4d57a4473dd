import type { HttpBindings } from '@hono/node-server';
import type { Context, MiddlewareHandler } from 'hono';

/** What goes wrong with the calls that match. Later ones come first. */
export type Disturbance = {
  /** Regular expression that the path and query must match. */
  path: string;
  method?: string;
  /** Milliseconds before the call goes on. */
  delay?: number;
  /** The call goes on when this does. */
  until?: Promise<void>;
  /** Cut the connection instead of answering. */
  cut?: boolean;
  /** Answer with this status instead of doing the work. */
  status?: number;
  body?: unknown;
  /** For how many calls; for all of them when not given. */
  times?: number;
};

export type SeenRequest = {
  method: string;
  path: string;
  headers: Record<string, string>;
  /** Parsed JSON or form fields; files as their names. */
  body: unknown;
};

async function bodyOf({ req }: Context): Promise<unknown> {
  const type = req.header('content-type') ?? '';
  if (type.includes('json')) return req.json().catch(() => null);
  if (!type.includes('form')) return null;
  const fields = Object.entries(await req.parseBody());
  return Object.fromEntries(
    fields.map(([name, value]) => [name, value instanceof File ? value.name : value]),
  );
}

/** Remembers every call that reached the servers, and lets a test disturb them. */
export class Disturbances {
  private active: Disturbance[] = [];
  seen: SeenRequest[] = [];

  add(disturbance: Disturbance): void {
    this.active.unshift({ ...disturbance });
  }

  /**
   * Holds the next call that matches until somebody calls what this returns. For tests that share the
   * process of the servers.
   */
  hold(disturbance: Disturbance): () => void {
    const { promise, resolve } = Promise.withResolvers<void>();
    this.add({ ...disturbance, times: 1, until: promise });
    return resolve;
  }

  clear(): void {
    this.active = [];
  }

  private take(method: string, path: string): Disturbance | undefined {
    const found = this.active.find(
      (one) => (!one.method || one.method === method) && new RegExp(one.path).test(path),
    );
    if (found?.times !== undefined) {
      found.times -= 1;
      if (found.times <= 0) this.active = this.active.filter((one) => one !== found);
    }
    return found;
  }

  middleware: MiddlewareHandler<{ Bindings: HttpBindings }> = async (c, next) => {
    if (c.req.method === 'OPTIONS') return next();
    const { pathname, search } = new URL(c.req.url);
    const path = decodeURI(pathname) + search;
    this.seen.push({
      method: c.req.method,
      path,
      headers: c.req.header(),
      body: await bodyOf(c),
    });
    const found = this.take(c.req.method, path);
    if (found?.delay) await new Promise((resolve) => setTimeout(resolve, found.delay));
    await found?.until;
    if (found?.cut) {
      c.env.incoming.socket.destroy();
      return c.body(null);
    }
    const status = found?.status as 500 | undefined;
    // A text is somebody else's page; the servers themselves answer with records.
    if (status && typeof found?.body === 'string') return c.html(found.body, status);
    if (status) return c.json(found?.body ?? {}, status);
    return next();
  };
}
