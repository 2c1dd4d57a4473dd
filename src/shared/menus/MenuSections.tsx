import { Fragment } from 'react';
import { ParagraphElement } from './ParagraphElement';
import { ParagraphHeading } from './ParagraphHeading';
import type { SideMenuSection } from './SideMenu';

/** The sections of a side menu with the entries that apply. */
export const MenuSections = ({ sections }: { sections: SideMenuSection[] }) =>
  sections.map(({ paragraphHeading, paragraphElementList }) => (
    <Fragment key={paragraphHeading}>
      <ParagraphHeading title={paragraphHeading} />
      {paragraphElementList.map(
        (element) => element && <ParagraphElement key={element.title} {...element} />,
      )}
    </Fragment>
  ));
