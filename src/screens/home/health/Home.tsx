/*
 * Runs the home of health contracts, which shows either the dashboard or one of three lists under
 * a common tab bar. A single page state says which one is open and whether the list starts on
 * folders in progress. The tab bar, the dashboard and the lists all change it through the
 * functions made here. Counters on the dashboard may instead raise a pop-up when there is nothing
 * to list.
 */
import { type ComponentType, useState } from 'react';
import { type TextKey, translate } from '../../../core/i18n/translate';
import type { ScreenProps } from '../../../core/navigation/navigate';
import {
  type MaintenanceModuleName,
  maintenanceModuleNames,
} from '../../../core/services/maintenanceModuleNames';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { ModuleGate } from '../../../shared/maintenance/ModuleGate';
import { LSModal } from '../../../ui/popups/LSModal';
import { HomeShell } from '../kit/shell/HomeShell';
import { homeTabKeys } from '../kit/shell/homeTabKeys';
import type { ListTabProps } from '../kit/shell/types';
import { useHome } from '../kit/shell/useHome';
import { Dashboard } from './dashboard/Dashboard';
import { type HealthTabKey, healthTabs } from './healthTabs';
import { PriseEnCharge } from './lists/approvals/PriseEnCharge';
import { Devis } from './lists/folders/Devis';
import { ListRepayement } from './lists/folders/ListRepayement';

/**
 * Every tab but the dashboard, so adding a tab key makes the compiler ask for an entry in lists
 * and in goTo.
 */
type ListKey = Exclude<HealthTabKey, typeof homeTabKeys.home>;

type ListTab = {
  List: ComponentType<ListTabProps>;
  /**
   * The module whose maintenance state ModuleGate looks at before the list is shown.
   */
  module: MaintenanceModuleName;
  /** What one of its folders is called. */
  docsType: TextKey;
};

const lists: Record<ListKey, ListTab> = {
  repayement: {
    List: ListRepayement,
    module: maintenanceModuleNames.reimbursement,
    docsType: 'repayment',
  },
  devis: { List: Devis, module: maintenanceModuleNames.devisRequests, docsType: 'devis' },
  pec: { List: PriseEnCharge, module: maintenanceModuleNames.pecRequests, docsType: 'pec' },
};

/**
 * Both values are kept in one state object so they change together and the flag cannot linger from
 * an earlier list.
 */
type Page = {
  pageIndex: HealthTabKey;
  /** The list was opened from a counter of folders in progress, and starts on those. */
  inProgesssDocs: boolean;
};

/**
 * The starting page, and also what returning home sets again.
 */
const dashboard: Page = { pageIndex: homeTabKeys.home, inProgesssDocs: false };

/** Where members with a health contract arrive. */
export function Home({ componentId }: ScreenProps) {
  const home = useHome(componentId);
  const [{ pageIndex, inProgesssDocs }, show] = useState(dashboard);
  // Null keeps the pop-up closed; a text key opens it and names the kind of folder that is
  // lacking.
  const [docsType, setDocsType] = useState<TextKey | null>(null);

  // Returns the handler and does not open anything yet. Opening a list from its tab resets the
  // flag, so the list is not narrowed to folders in progress.
  const open = (list: ListKey) => () => show({ pageIndex: list, inProgesssDocs: false });
  // Only a count of exactly 0 leads to the pop-up. With 3 the list opens on folders in progress,
  // and an unknown count, null or undefined, opens it in the same way.
  const openInProgress = (list: ListKey) => (count?: number | null) =>
    count === 0
      ? setDocsType(lists[list].docsType)
      : show({ pageIndex: list, inProgesssDocs: true });

  // Keyed by tab, so the tab bar can call goTo[key] for whichever tab is pressed.
  const goTo: Record<HealthTabKey, () => void> = {
    home() {
      // Notifications are asked for again on each return to the dashboard, also when its tab is
      // pressed while it is already open.
      home.getNotifications();
      show(dashboard);
    },
    repayement: open(homeTabKeys.repayement),
    devis: open(homeTabKeys.devis),
    pec: open(homeTabKeys.pec),
  };

  return (
    <HomeShell home={home} tabs={healthTabs} current={pageIndex} onSelect={(key) => goTo[key]()}>
      {pageIndex === homeTabKeys.home ? (
        <Dashboard
          componentId={componentId}
          home={home}
          gotoRepaymentScreen={goTo.repayement}
          gotoDevisScreen={goTo.devis}
          gotoPecScreen={goTo.pec}
          repayementInProgressDocs={openInProgress(homeTabKeys.repayement)}
          devisInProgressDocs={openInProgress(homeTabKeys.devis)}
          pecInProgressDocs={openInProgress(homeTabKeys.pec)}
        />
      ) : (
        <ListView
          {...lists[pageIndex]}
          componentId={componentId}
          inProgesssDocs={inProgesssDocs}
          gotoHomeScreen={goTo.home}
        />
      )}
      <NoDocsPopUp docsType={docsType} onClose={() => setDocsType(null)} />
    </HomeShell>
  );
}

/**
 * The gate surrounds the list, and leaving the gate leads back to the dashboard through the same
 * function the list uses. List is renamed on purpose with a capital, since JSX would take a
 * lower-case name for a built-in element.
 */
const ListView = ({ List, module, ...props }: ListTab & ListTabProps) => (
  <ModuleGate module={module} componentId={props.componentId} onLeave={props.gotoHomeScreen}>
    <List {...props} />
  </ModuleGate>
);

type NoDocsProps = { docsType: TextKey | null; onClose: () => void };

/**
 * Visibility is derived from docsType alone, so onClose must set it back to null. The element is
 * rendered even while closed, which is why docsType is checked before it is translated.
 */
const NoDocsPopUp = ({ docsType, onClose }: NoDocsProps) => (
  <LSModal
    showModal={docsType !== null}
    svgIcon
    svgIconName="noDocs"
    svgWidth={scale(51)}
    svgHeight={scale(43)}
    title={translate('dashboard_no_docs_pop_up_title')}
    infoText={translate('dashboard_no_docs_pop_up_text', docsType && translate(docsType))}
    firstButton={translate('ok')}
    firstButtonColor={color.darkPastelGreen}
    firstButtonFunction={onClose}
  />
);
