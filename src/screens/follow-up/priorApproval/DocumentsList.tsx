/*
 * Draws one card for each group that `documentGroups` returns, in its order, with a pressable line
 * for each document. The known kinds keep their group when they have no documents, so such a card
 * shows its title alone.
 */
import { Fragment } from 'react';
import type { PecDetail, PecDocument } from '../../../core/server/records/pec';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';
import { FileLine } from '../../../ui/documents/rows/FileLine';
import { Icon } from '../../../ui/icon/Icon';
import { keyed } from '../../../ui/keyed';
import { FolderCard } from '../kit/cards/FolderCard';
import { Rule } from '../kit/cards/Rule';
import { SectionTitle } from '../kit/cards/SectionTitle';
import { documentGroups } from './pecRules';

/**
 * The whole document is handed to `downloadFile`, which needs both its number and its name. The
 * date on each line is that of the request.
 */
type Props = { data: PecDetail; downloadFile: (document: PecDocument) => void };

/** The documents of a request by their kind. A press opens one. */
export const DocumentsList = ({ data, downloadFile }: Props) =>
  documentGroups(data.documents).map(({ label, documents }) => (
    <FolderCard key={label}>
      <SectionTitle text={label} />
      {keyed(documents, ({ numeroDocument }) => numeroDocument).map(([key, document]) => (
        <Fragment key={key}>
          <Rule />
          <Touchable onPress={() => downloadFile(document)}>
            <FileLine icon={documentIcon} name={document.nomDocument} date={data.dateDemande} />
          </Touchable>
        </Fragment>
      ))}
    </FolderCard>
  ));

/**
 * One element serves all the lines, as it depends on no document.
 */
const documentIcon = <Icon name="clipboard-pulse-outline" size={scale(22)} color={color.emperor} />;
