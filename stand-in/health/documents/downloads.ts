/*
 * Delivers files to members: documents they sent, and papers written on the spot as PDF. The
 * document routes look one up among the member's own records and pass it to send, which falls back
 * on a made-up picture or page when no bytes are stored. Certificate, letter and statement first
 * check that the paper may exist, then go to write.
 */
import { type Context, Hono } from 'hono';
import { Refusal } from '../../refusal.ts';
import type { World } from '../../world.ts';
import { isSettled, totalReimbursed } from '../folders/Folder.ts';
import { letterOf } from './letters.ts';
import { pdf } from './pdf.ts';
import { picture } from './picture.ts';

/**
 * Hides the global File within this module.
 */
type File = { bytes: Uint8Array<ArrayBuffer>; type: string };

export function downloadRoutes(world: World): Hono {
  const routes = new Hono();

  const answer = (c: Context, { bytes, type }: File) =>
    c.body(bytes, 200, { 'Content-Type': type });

  /** A paper that the insurer writes for the member. */
  const write = (c: Context, title: string, ...lines: string[]) => {
    // Each paper opens with the member's name and affiliation number, then the caller's lines.
    const { name, adherentNumber } = world.member(c).adherent;
    const bytes = pdf(title, name, `Affiliation ${adherentNumber}`, ...lines);
    return answer(c, { bytes, type: 'application/pdf' });
  };

  /** What was sent comes back as it is; nobody ever sent the documents of the demo folders. */
  const send = (c: Context, document?: { id: number; name: string }) => {
    // Callers pass the result of a search as it is, so a document not found ends here as 404.
    if (!document) throw new Refusal(404);
    const sent = world.documents.get(document.id);
    if (sent) return answer(c, sent);
    // Only lower-case endings count. A name in .jpg gets the PNG picture too, and is declared as
    // image/png to match the bytes.
    if (/\.(jpe?g|png)$/.test(document.name)) {
      return answer(c, { bytes: picture(), type: 'image/png' });
    }
    // An empty name would leave the page without a title.
    return write(c, document.name || 'Document');
  };

  routes.get('/documents/:number/:id', (c) => {
    const { documents } = world.folders.find(world.member(c), c.req.param('number'));
    return send(
      c,
      documents.find(({ id }) => String(id) === c.req.param('id')),
    );
  });

  routes.get('/pec/:name/:id/download', (c) => {
    const { name, id } = c.req.param();
    // The path does not say which approval is meant, so the documents of them all are searched;
    // both id and name must fit.
    const documents = world.priorApprovals.of(world.member(c)).flatMap((one) => one.documents);
    return send(
      c,
      documents.find((one) => String(one.id) === id && one.name === name),
    );
  });

  routes.get('/rib/:id/download', (c) => {
    const memberNumber = String(world.member(c).adherent.adherentNumber);
    return send(c, world.bankAccounts.rejectedDocument(memberNumber, c.req.param('id')));
  });

  routes.get('/dossierMaladies/:category/:contract/certif-affiliation', (c) => {
    const { adherent } = world.member(c);
    const { category, contract } = c.req.param();
    // Both parts of the path must be the member's own, compared as text.
    if (category !== String(adherent.category) || contract !== String(adherent.contractNumber)) {
      throw new Refusal(403);
    }
    // None is written while the cover is suspended.
    if (adherent.adherentState !== 'En cours') throw new Refusal(400);
    return write(c, 'Certificat d’affiliation', `Contrat ${contract}`);
  });

  routes.get('/dossierMaladies/:number/correspondance-letter', (c) => {
    const number = c.req.param('number');
    // The number may be that of a prior approval or of a folder; letterOf tries the approvals
    // first and refuses with 404 when the status has no letter.
    return write(c, letterOf(world, world.member(c), number), `Dossier ${number}`);
  });

  routes.get('/dossierMaladies/:number/decompte', (c) => {
    const folder = world.folders.find(world.member(c), c.req.param('number'));
    // A statement exists only once the folder is settled.
    if (!isSettled(folder)) throw new Refusal(404);
    // Two decimals at all times: 120.5 becomes "120.50 DH".
    const amount = `${totalReimbursed(folder).toFixed(2)} DH`;
    return write(c, 'Décompte de remboursement', `Dossier ${folder.number}`, amount);
  });

  return routes;
}
