/*
 * Shows a member's bank account requests and takes new ones. The owner's number comes from the
 * member behind the request and is the key for each call to bankAccounts. A new request needs its
 * certificate uploaded beforehand, under the operation code that the body repeats.
 */
import { type Context, Hono } from 'hono';
import type { RibDocumentInfo, RibUpdateRequest } from '../../../src/core/server/records/rib.ts';
import { explained, Refusal, requireFields } from '../../refusal.ts';
import type { World } from '../../world.ts';
import { takeFiles } from '../documents/waitingFiles.ts';

export function ribRoutes(world: World): Hono {
  const { bankAccounts } = world;
  const routes = new Hono();

  const memberNumber = (c: Context) => String(world.member(c).adherent.adherentNumber);

  routes.get('/rib/history', (c) => c.json(bankAccounts.history(memberNumber(c))));

  routes.get('/rib/:id/document-infos', (c) => {
    const document = bankAccounts.rejectedDocument(memberNumber(c), c.req.param('id'));
    // No rejected document under this id for this member: the answer is 404.
    if (!document) throw new Refusal(404);
    const info: RibDocumentInfo = { nomDocument: document.name, dateEnregistrement: document.date };
    return c.json(info);
  });

  routes.post('/rib', async (c) => {
    const member = world.member(c);
    const owner = String(member.adherent.adherentNumber);
    const body = await c.req.json<RibUpdateRequest>();
    requireFields(body, 'typeDemande', 'numeroAdherent', 'numeroContrat', 'categorie');
    requireFields(body, 'rib', 'operationCode');
    // Compared as text, so a number and its written form are equal. Members can ask only for
    // themselves.
    if (String(body.numeroAdherent) !== owner) throw new Refusal(403);
    // Exactly 24 digits, without spaces; tested before any files are taken.
    if (!/^\d{24}$/.test(body.rib)) {
      throw explained(400, 'RIB invalide', 'Le RIB doit contenir 24 chiffres.');
    }
    // The certificate of the new account was uploaded in the same journey.
    const [certificate] = takeFiles(world, member, body.operationCode);
    // Only the first file under the operation code counts. With no file the destructuring leaves
    // undefined, which ends here, before the request is recorded.
    if (!certificate) {
      throw explained(400, 'Document manquant', 'Veuillez joindre l’attestation de RIB.');
    }
    bankAccounts.ask(owner, body.rib, certificate);
    return c.body(null, 204);
  });

  return routes;
}
