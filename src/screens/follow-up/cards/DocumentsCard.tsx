/*
 * Lists documents on a foldable card, with a rule above each row. The rows exist only while the
 * card is open; null or missing documents leave it without rows. `position` counts from zero in
 * the given order.
 */
import { Fragment } from 'react';
import type { FolderDocument } from '../../../core/server/records/folders';
import { DocumentRow, type OnOpenDocument } from './DocumentRow';
import { Foldable } from './Foldable';
import { Rule } from './Rule';

type Props = {
  title: string;
  documents?: FolderDocument[] | null;
  onOpen: OnOpenDocument;
  startsOpen?: boolean;
};

/** Stored documents that can only be read. */
export const DocumentsCard = ({ title, documents, onOpen, startsOpen }: Props) => (
  <Foldable title={title} whenOpen="down" startsOpen={startsOpen}>
    {(isOpen) =>
      isOpen &&
      documents?.map((document, position) => (
        <Fragment key={document.id}>
          <Rule />
          <DocumentRow document={document} position={position} onOpen={onOpen} />
        </Fragment>
      ))
    }
  </Foldable>
);
