/*
 * Receives files sent as forms, keeps them in memory and lets members withdraw them. Both upload
 * routes end in one function that checks the file, stores it under a new number and returns that
 * number. Files stored with an operation code stay waiting under it, and can be deleted while they
 * still carry it.
 */
import { type Context, Hono } from 'hono';
import { explained, Refusal, requireFields } from '../../refusal.ts';
import type { SentDocument, World } from '../../world.ts';
import { requireOwnJourney, waitingFiles } from './waitingFiles.ts';

const megabyte = 1024 * 1024;
/** For one file. What a whole journey may hold is the app's business. */
const largest = 30 * megabyte;
/** What the app lets members pick. */
const accepted = /^(image\/.+|application\/pdf)$/;

async function keep(
  world: World,
  file: unknown,
  details: Pick<SentDocument, 'code' | 'operationCode'>,
): Promise<number> {
  if (!(file instanceof File)) throw new Refusal(400);
  if (!accepted.test(file.type)) {
    throw explained(415, 'Format non accepté', 'Veuillez joindre une image ou un fichier PDF.');
  }
  // Exactly 31,457,280 bytes still pass; one more is refused.
  if (file.size > largest) {
    throw explained(413, 'Fichier trop lourd', 'Il ne doit pas dépasser 30 Mo.');
  }
  const id = world.nextNumber();
  const bytes = new Uint8Array(await file.arrayBuffer());
  world.documents.set(id, { id, name: file.name, type: file.type, bytes, ...details });
  return id;
}

const form = async (c: Context) => (await c.req.parseBody()) as Record<string, string | undefined>;

export function uploadRoutes(world: World): Hono {
  const routes = new Hono();

  routes.post('/files/add', async (c) => {
    const member = world.member(c);
    const { file, operationId = '', documentType: code } = await form(c);
    requireFields({ file, operationId, code }, 'file', 'operationId', 'code');
    requireOwnJourney(member, operationId);
    return c.json({ id: await keep(world, file, { code, operationCode: operationId }) });
  });

  routes.post('/files/delete/:operationCode/:id', (c) => {
    const { operationCode, id } = c.req.param();
    const files = waitingFiles(world, world.member(c), operationCode);
    // A path parameter is text, so the numeric ids are compared as text. "all" succeeds even when
    // nothing waits, while a single unknown id gives 404.
    const dropped = id === 'all' ? files : files.filter((file) => String(file.id) === id);
    if (id !== 'all' && dropped.length === 0) throw new Refusal(404);
    for (const file of dropped) world.documents.delete(file.id);
    return c.json({});
  });

  routes.post('/documents', async (c) => {
    world.visitorOrMember(c);
    const { attachment, documentType: code } = await form(c);
    // Without an operation code the file never counts as waiting, so the delete route can't reach
    // it.
    return c.json({ fileId: await keep(world, attachment, { code }) });
  });

  return routes;
}
