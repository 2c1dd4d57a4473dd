/*
 * Shows one page of sample widgets, chosen by name, inside the app's frame and a scrolling area.
 * The name picks a loader from a table, lazy turns it into a component, and Suspense draws nothing
 * until its module has arrived.
 */
import { type ComponentType, lazy, Suspense } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Frame } from '../root/Frame';

/**
 * React's lazy needs a module whose default export is a component, so each page must export one.
 */
type Page = () => Promise<{ default: ComponentType }>;

/** The shared widgets with their states, a page for each group: /?showcase=sheets */
const pages: Record<string, Page> = {
  fonts: () => import('./fonts'),
  controls: () => import('./controls'),
  guides: () => import('./guides'),
  inputs: () => import('./inputs'),
  csat: () => import('./csat'),
  endings: () => import('./endings'),
  errors: () => import('./errors'),
  popups: () => import('./popups'),
  html: () => import('./html'),
  permission: () => import('./permission'),
  beneficiaries: () => import('./beneficiaries'),
  infoSheets: () => import('./infoSheets'),
  menus: () => import('./menus'),
  sheets: () => import('./sheets'),
  sosContact: () => import('./sosContact'),
  status: () => import('./status'),
  uploads: () => import('./uploads'),
};

export function Showcase({ page }: { page: string }) {
  // A name that is not in the table opens the sheets page instead of failing.
  const Content = lazy(pages[page] ?? (() => import('./sheets')));
  return (
    <Frame>
      <ScrollView contentContainerStyle={styles.page}>
        <Suspense fallback={null}>
          <Content />
        </Suspense>
      </ScrollView>
    </Frame>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 } });
