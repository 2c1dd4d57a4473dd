/*
 * Shows the claims as a filtered list of cards, with the floating buttons on top. useFolderList
 * holds the filter and the loaded pages and calls loadClaims for more; FolderList draws them.
 * Opening a claim or creating one pushes a screen and hands it the list's reset, so that it can
 * have the list start afresh.
 */
import { useCallback } from 'react';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { navigate, navigationType } from '../../../../core/navigation/navigate';
import { ScreenNames } from '../../../../core/navigation/ScreenNames';
import { fetchData } from '../../../../core/server/fetchData';
import type { AmcListItem, MobileStatusFilter } from '../../../../core/server/records/folders';
import { folderStatus } from '../../../../core/tables/folders';
import { FolderList } from '../../kit/lists/FolderList';
import { type ListFilter, useFolderList } from '../../kit/lists/useFolderList';
import type { AmcListProps } from '../../kit/shell/types';
import { AddAmcFloatingButtons } from './AddAmcFloatingButtons';
import { amcLook } from './amcLook';
import { ElementCard } from './ElementCard';

/**
 * Turns the filter and page into the order that amcList takes, with the page between beneficiary
 * and period. It stands outside the component, so it is the same function on every render.
 */
const loadClaims = (
  { status, beneficiary, period }: ListFilter<MobileStatusFilter>,
  page: number,
) => fetchData.amcList(status, beneficiary, page, period);

const receptionDate = ({ dateReception }: AmcListItem) => dateReception;

/** The member's complementary claims. */
export function AmcListRepayement({ componentId, selectedStatus, gotoHomeScreen }: AmcListProps) {
  // Coming from the tab there is no status, and the list then starts on all of them.
  const list = useFolderList(loadClaims, selectedStatus ?? folderStatus.allMobile);
  const { reload, reset, isLoading } = list;

  // Kept stable for the memo of ElementCard. The renderCard function below is new on each render,
  // but the cards compare only the props they get from it.
  const showDetails = useCallback(
    ({ numeroDeclaration }: AmcListItem) => {
      fireTag(AnalyticsTags.amcListDetails);
      navigate(
        navigationType.push,
        ScreenNames.amcDetails,
        componentId,
        numeroDeclaration,
        undefined,
        reset,
      );
    },
    [componentId, reset],
  );

  function navigateToAmcCreation() {
    fireTag(AnalyticsTags.amcDepositFile);
    navigate(navigationType.push, ScreenNames.createAmc, componentId, undefined, undefined, reset);
  }

  // A pull while the list is loading is ignored, so it does not start a second load on top of the
  // first.
  return (
    <FolderList
      list={list}
      look={amcLook}
      dateOf={receptionDate}
      renderCard={(claim) => <ElementCard data={claim} showDetails={showDetails} />}
      onPull={() => isLoading || reload()}
      onBack={gotoHomeScreen}
    >
      {() => <AddAmcFloatingButtons navigateToAmcCreation={navigateToAmcCreation} />}
    </FolderList>
  );
}
