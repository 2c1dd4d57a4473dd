/*
 * Turns a short table of films into the records that the video library call returns. Each row
 * becomes one entry, and its third column gives the file names of both the cover and the film.
 * Rows may share that name, so twelve entries need only four pairs of files.
 */
import type { VideoEntry } from '../../src/core/server/records/content.ts';
import { media } from './media.ts';

/** Title, what it shows, and the name of its cover and film. */
const films: [title: string, description: string, file: string][] = [
  ['Découvrir Lumo Zazuz', 'Un tour de votre espace en une minute.', 'services'],
  ['Créer son compte', 'De votre numéro de téléphone à votre première connexion.', 'compte'],
  ['Suivre un remboursement', 'Du dépôt du dossier au virement.', 'remboursements'],
  ['Lire un décompte', 'Frais engagés, base et montant remboursé.', 'remboursements'],
  ['Envoyer un document manquant', 'Une photo nette suffit.', 'remboursements'],
  ['Demander une prise en charge', 'Avant une hospitalisation ou un examen.', 'prises-en-charge'],
  ['Déposer un devis', 'Optique, dentaire ou médical.', 'prises-en-charge'],
  ['Changer de RIB', 'Pour recevoir vos remboursements sur un autre compte.', 'compte'],
  ['Trouver une pharmacie de garde', 'De jour, de nuit ou 24h/24.', 'services'],
  ['Trouver un centre de soins agréé', 'Laboratoires, radiologies et cliniques.', 'services'],
  ['Prendre rendez-vous avec un médecin', 'Choisissez un jour, puis une heure.', 'services'],
  ['Se connecter par empreinte', 'Activez la connexion biométrique.', 'compte'],
];

/**
 * The id is the row's position plus one, so the first film has id 1. A row inserted higher up
 * renumbers those below it.
 */
export const videos: VideoEntry[] = films.map(([title, description, file], index) => ({
  id: index + 1,
  attributes: {
    title,
    description,
    cover: media(`video-${file}.png`),
    video: media(`video-${file}.mp4`),
  },
}));
