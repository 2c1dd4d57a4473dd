/*
 * Holds app maintenances, module maintenances and campaigns in memory, and lets a caller swap them
 * or go back to the initial ones. The constructor and restore() both build them through
 * listsAtStart(), so each gets fresh arrays, with campaign dates counted from the clock at that
 * moment. replace() lays changed lists over the current ones, and readers take the outcome from
 * the public field lists.
 */
import type {
  AppMaintenanceEntry,
  Campaign,
  ModuleMaintenanceEntry,
} from '../../src/core/server/records/content.ts';
import type { Clock } from '../control/clock.ts';
import { contractTypes } from './contractTypes.ts';
import { media } from './media.ts';

/**
 * The rows only group the names; spreading them gives one flat list of 17. The position becomes
 * the id: 'FAQ' is fourth, so its entry gets id 4, and a name inserted before it would shift the
 * ids of those that follow.
 */
const moduleNames = [
  ...['Pharmacie de garde', 'Centre de soins', 'Lumo SOS', 'FAQ', 'Prise de RDV médical'],
  ...['Demande d’accord sur devis', 'Demandes de PEC', 'Modifier mon RIB', 'Besoin d’aide'],
  ...['Changement d’identifiant', 'Mes remboursements', 'Mes demandes d’accord'],
  ...['Mes prises en charge', 'Changement de MDP', 'Créer un nouveau compte'],
  ...['Mot de passe oublié', 'Déposer un dossier AMC'],
];

type Lists = {
  appMaintenances: AppMaintenanceEntry[];
  moduleMaintenances: ModuleMaintenanceEntry[];
  campaigns: Campaign[];
};

/** Nothing is under maintenance; the campaign is ready but not switched on. */
function listsAtStart(clock: Clock): Lists {
  // Shifts the clock's present instant by days of 86,400,000 ms. A negative number goes back: -10
  // subtracts 864,000,000 ms. The result is a fixed UTC string, so it does not move when the clock
  // does.
  const fromNow = (days: number) =>
    new Date(clock.now().getTime() + days * 86_400_000).toISOString();
  return {
    appMaintenances: ['ZaziDoriv', 'Espace courtiers'].map((appName, index) => ({
      id: index + 1,
      attributes: { appName, maintenanceGlobale: false, endTimer: null, countDown: false },
    })),
    moduleMaintenances: moduleNames.map((moduleName, index) => ({
      id: index + 1,
      attributes: { moduleName, maintenanceMode: false, endTimer: null, countDown: false },
    })),
    campaigns: [
      {
        id: 1,
        attributes: {
          campaignActive: false,
          startDate: fromNow(-10),
          endDate: fromNow(60),
          title: 'Vos réponses en <green>quelques secondes</green>',
          content:
            '<p>Remboursements, prises en charge, devis : la foire aux questions répond aux ' +
            'questions que nos assurés nous posent le plus.</p>' +
            '<table><thead><tr><th>Vous cherchez</th><th>Thème</th></tr></thead><tbody>' +
            '<tr><td>Un délai de remboursement</td><td>Remboursements</td></tr>' +
            '<tr><td>Une pièce à joindre</td><td>Prises en charge</td></tr></tbody></table>',
          redirection: true,
          redirectTo: 'FAQ',
          buttonLabelRedirection: 'Voir la FAQ',
          url: null,
          image: media('campagne.png'),
          app_contract_types: { data: contractTypes.map((name) => ({ attributes: { name } })) },
          app_campaign_targetings: { data: [] },
        },
      },
    ],
  };
}

/** What the publisher edits from day to day: maintenance and campaigns. */
export class Publications {
  private readonly clock: Clock;
  /**
   * replace() and restore() assign a new object here, so code that kept the former object goes on
   * seeing the former lists. Read the field again after either call.
   */
  lists: Lists;

  constructor(clock: Clock) {
    this.clock = clock;
    this.lists = listsAtStart(clock);
  }

  /**
   * Works on whole lists, not on entries: passing campaigns with one entry drops the campaigns
   * held before, while both maintenance lists stay the same arrays. Leave a key out to keep its
   * list, because a key that is present with undefined would overwrite it.
   */
  replace(lists: Partial<Lists>): void {
    this.lists = { ...this.lists, ...lists };
  }

  /**
   * Undoes earlier replacements and also edits made inside the arrays, since everything is built
   * anew. The campaign period moves as well: it again runs from 10 days before to 60 days after
   * the clock's present time.
   */
  restore(): void {
    this.lists = listsAtStart(this.clock);
  }
}
