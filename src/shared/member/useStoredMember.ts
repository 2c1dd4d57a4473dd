import { useEffect, useState } from 'react';
import type { Adherent } from '../../core/server/records/member';
import { storedMember } from '../../core/session/memberRecord';
import { type ReorderedBenifits, reorderBenifits } from '../../ui/beneficiaries/reorderBenifits';

type StoredMember = ReorderedBenifits & {
  /** False until the phone has answered. */
  isRead: boolean;
  adherent: Adherent | null;
  /** The member's photo, a base64 JPEG. */
  avatar: string | null;
};

const nobody: StoredMember = {
  ...reorderBenifits(),
  isRead: false,
  adherent: null,
  avatar: null,
};

/** The member who is logged in and whoever of his family is still covered, as last stored. */
export function useStoredMember(): StoredMember {
  const [member, setMember] = useState(nobody);
  useEffect(() => {
    void storedMember().then((record) =>
      setMember({
        ...reorderBenifits(record?.beneficiaries),
        isRead: true,
        adherent: record?.adherent ?? null,
        avatar: record?.avatar ?? null,
      }),
    );
  }, []);
  return member;
}
