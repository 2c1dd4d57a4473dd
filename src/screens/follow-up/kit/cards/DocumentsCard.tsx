/*
 * Builds a foldable card that lists stored documents, one row each with a line above it. The rows
 * exist only while `Foldable` reports the card open. A tap on a row is left to the caller's
 * `onOpen`.
 */
import { Fragment } from 'react';
import type { FolderDocument } from '../../../../core/server/records/folders';
import { keyed } from '../../../../ui/keyed';
import { DocumentRow, type OnOpenDocument } from './DocumentRow';
import { Foldable } from './Foldable';
import { Rule } from './Rule';

type Props = {
  title: string;
  /**
   * Null or undefined counts as an empty list: the card then opens to its title alone.
   */
  documents?: FolderDocument[] | null;
  onOpen: OnOpenDocument;
  startsOpen?: boolean;
};

/** Stored documents that can only be read. */
export const DocumentsCard = ({ title, documents, onOpen, startsOpen }: Props) => (
  <Foldable title={title} whenOpen="down" startsOpen={startsOpen}>
    {(isOpen) =>
      isOpen &&
      keyed(documents ?? [], ({ id }) => id).map(([key, document], position) => (
        <Fragment key={key}>
          <Rule />
          <DocumentRow document={document} position={position} onOpen={onOpen} />
        </Fragment>
      ))
    }
  </Foldable>
);
