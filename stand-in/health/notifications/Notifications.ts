/*
 * Builds and keeps a list of notifications for a member. The first request for a list looks at the
 * member's appointments, folders and prior approvals, turns them into bilingual texts with a
 * payload that says what to open, and stores the result. Later calls return that same list, so ids
 * stay stable and a notification marked as seen stays seen.
 */
import { randomUUID } from 'node:crypto';
import type { UserInfo } from '../../../src/core/server/records/member.ts';
import type {
  NotificationPayload,
  NotificationRecord,
} from '../../../src/core/server/records/notifications.ts';
import type { Clock } from '../../control/clock.ts';
import { Refusal } from '../../refusal.ts';
import type { AppointmentBook } from '../appointments/AppointmentBook.ts';
import type { Folder, FolderKind } from '../folders/Folder.ts';
import type { MemberRecords } from '../MemberRecords.ts';
import type { PriorApproval } from '../pec/PriorApproval.ts';

/**
 * The texts come in French and Arabic, and are kept apart from the payload so that one text can go
 * with different folder numbers.
 */
type Texts = Pick<NotificationRecord, 'title' | 'titleAr' | 'message' | 'messageAr'>;
type News = Texts & { data: NotificationPayload | null };

/**
 * The Record type makes the compiler ask for an entry here when a folder kind is added. folderType
 * is the name used in the payload, which differs from the kind: FACTURE becomes
 * FACTURE_REMBOURSEMENT.
 */
const folderNews: Record<FolderKind, Texts & { folderType: NotificationPayload['folderType'] }> = {
  FACTURE: {
    folderType: 'FACTURE_REMBOURSEMENT',
    title: 'Dossier reçu',
    titleAr: 'تم استلام الملف',
    message: 'Votre déclaration de maladie a bien été reçue. Suivez son traitement ici.',
    messageAr: 'توصلنا بتصريحكم بالمرض. تتبعوا معالجته من هنا.',
  },
  DEVIS: {
    folderType: 'DEVIS',
    title: 'Devis reçu',
    titleAr: 'تم استلام عرض الأسعار',
    message: 'Votre demande d’accord sur devis est à l’étude.',
    messageAr: 'طلب الموافقة على عرض الأسعار قيد الدراسة.',
  },
  AMC: {
    folderType: 'FACTURE_AMC',
    title: 'Dossier complémentaire reçu',
    titleAr: 'تم استلام الملف التكميلي',
    message: 'Votre dossier complémentaire a bien été reçu. Suivez son traitement ici.',
    messageAr: 'توصلنا بملفكم التكميلي. تتبعوا معالجته من هنا.',
  },
};

const pecNews: Texts = {
  title: 'Prise en charge',
  titleAr: 'طلب التكفّل',
  message: 'Votre demande de prise en charge a avancé. Suivez son traitement ici.',
  messageAr: 'هناك جديد بخصوص طلب التكفّل الخاص بكم. تتبعوا معالجته من هنا.',
};

const appointmentNews: Texts = {
  title: 'Rendez-vous confirmé',
  titleAr: 'تم تأكيد الموعد',
  message: 'Le médecin a confirmé votre rendez-vous.',
  messageAr: 'أكد الطبيب موعدكم.',
};

const sosNews: Texts = {
  title: 'Lumo SOS',
  titleAr: 'Lumo SOS',
  message: 'Ajoutez une adresse et un numéro à joindre en cas d’urgence.',
  messageAr: 'أضيفوا عنوانا ورقما للاتصال في حالة الطوارئ.',
};

/** Opens nothing. */
const welcome: News = {
  title: 'Bienvenue',
  titleAr: 'مرحبا بكم',
  message: 'Votre espace est prêt. Vous recevrez ici les nouvelles de vos dossiers.',
  messageAr: 'فضاؤكم جاهز. ستتوصلون هنا بمستجدات ملفاتكم.',
  data: null,
};

/** What there is to tell news of. */
type Sources = {
  appointmentBook: AppointmentBook;
  clock: Clock;
  folders: MemberRecords<Folder>;
  priorApprovals: MemberRecords<PriorApproval>;
};

/** The notifications of all members. */
export class Notifications {
  private readonly sources: Sources;
  /**
   * Keyed by the member object itself, not by a number, so callers must pass the same object to
   * get the same list.
   */
  private readonly byMember = new Map<UserInfo, NotificationRecord[]>();

  constructor(sources: Sources) {
    this.sources = sources;
  }

  /** Newest first: the first two have not been opened yet. */
  of(member: UserInfo): NotificationRecord[] {
    // Without this early return, uuids would be drawn anew on each call, and markSeen could not
    // find the one the client was given.
    const known = this.byMember.get(member);
    if (known) return known;
    // Dates are spaced two days apart by position: index 0 is today, index 1 two days ago, index 3
    // six days ago. With the first two as 'SENT', the unread ones are also the newest.
    const list = this.newsFor(member).map(
      (news, index): NotificationRecord => ({
        uuid: randomUUID(),
        status: index < 2 ? 'SENT' : 'SEEN',
        createdAt: this.sources.clock.day(-2 * index),
        ...news,
      }),
    );
    this.byMember.set(member, list);
    return list;
  }

  /** One for everything that a notification can open, as far as the member has it. */
  private newsFor(member: UserInfo): News[] {
    // With a folder of each kind and a prior approval the list has seven entries; with neither it
    // has three, for the appointment, the SOS and the welcome.
    const { appointmentBook, folders, priorApprovals } = this.sources;
    // Only an upcoming appointment in state 'CO' is used. If there is none, spreading undefined
    // adds nothing and the payload holds just its type.
    const appointment = appointmentBook.of(member).upcoming.find(({ state }) => state === 'CO');
    const aboutFolders = (['FACTURE', 'DEVIS', 'AMC'] as const).flatMap((kind): News[] => {
      // Lists have the newest in front, so this picks the latest folder of the kind. A kind
      // without a folder adds an empty array, which flatMap drops.
      const folder = folders.of(member).find((one) => one.kind === kind);
      if (!folder) return [];
      // folderType belongs inside data, so it is taken out before the texts are spread at the top
      // level.
      const { folderType, ...texts } = folderNews[kind];
      return [{ ...texts, data: { type: 'DIM_DEC', folderType, folderNumber: folder.number } }];
    });
    const [approval] = priorApprovals.of(member);
    const aboutApproval: News[] = approval
      ? [
          {
            ...pecNews,
            data: { type: 'DIM_PEC', folderType: 'P.C', folderNumber: approval.number },
          },
        ]
      : [];
    return [
      { ...appointmentNews, data: { type: 'DIM_APPT', ...appointment } },
      ...aboutFolders,
      ...aboutApproval,
      { ...sosNews, data: { type: 'DIM_ASST', folderType: 'LUMO_SOS' } },
      welcome,
    ];
  }

  markSeen(member: UserInfo, uuid: string): void {
    // Going through of builds the list if need be and returns the stored records, so the change of
    // status below lasts. An unknown uuid, or one from another member's list, gives 404.
    const notification = this.of(member).find((one) => one.uuid === uuid);
    if (!notification) throw new Refusal(404);
    notification.status = 'SEEN';
  }
}
