/*
 * Draws the file of a refused request as a card that is one single button: a press anywhere on it
 * calls `download`.
 */
import { FileIcon } from '../../../../assets/icons/FileIcon';
import { scale } from '../../../../core/theme/windowDimensions';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { FileLine } from '../../../../ui/documents/rows/FileLine';
import { ProfileCard } from '../ProfileCard';

export type RibDocumentProps = {
  item: string;
  /**
   * `useRejectedDocument` fills this from the document's `dateEnregistrement`, not from the date
   * of the request.
   */
  dateDemande?: string | null;
  download: () => void;
};

/** What a refused request came with. A press shows it. */
export const RibDocument = ({ item, dateDemande, download }: RibDocumentProps) => (
  <Touchable onPress={download}>
    <ProfileCard>
      <FileLine
        icon={<FileIcon width={scale(22)} height={scale(22)} />}
        name={item}
        date={dateDemande}
      />
    </ProfileCard>
  </Touchable>
);
