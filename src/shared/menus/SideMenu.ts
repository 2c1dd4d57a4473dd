/*
 * Describes a side menu as plain data and builds it: entry makes the items, section gathers them
 * under a heading, and MenuSections draws the result. Both builders translate at once, so a menu
 * kept across a change of language would hold the old words.
 */
import { type TextKey, translate } from '../../core/i18n/translate';
import type { IconName } from '../../ui/icon/glyphs';

export type SideMenuItem = { title: string; icon: IconName; onPress: () => void };

/**
 * MenuSections uses the heading as the React key of the section, and each title as the key of its
 * entry, so headings must differ within a menu and titles within a section.
 */
export type SideMenuSection = {
  paragraphHeading: string;
  /** False stands for an entry that this member does not have. */
  paragraphElementList: (SideMenuItem | false)[];
};

export const section = (
  title: TextKey,
  ...paragraphElementList: SideMenuSection['paragraphElementList']
): SideMenuSection => ({ paragraphHeading: translate(title), paragraphElementList });

export const entry = (title: TextKey, icon: IconName, onPress: () => void): SideMenuItem => ({
  title: translate(title),
  icon,
  onPress,
});
