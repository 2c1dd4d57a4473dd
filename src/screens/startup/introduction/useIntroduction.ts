/*
 * Follows which introduction page is showing and ends the introduction. Finishing first records it
 * in storage and goes to the login only after that has succeeded, as a new root, so there is no
 * way back to these pages.
 */
import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { navigate, navigationType } from '../../../core/navigation/navigate';
import { ScreenNames } from '../../../core/navigation/ScreenNames';
import { useRequests } from '../../../core/requests/useRequests';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { writeText } from '../../../core/storage/storage';
import { scrolledPages } from '../../../ui/basics/scrolledPages';
import { pageAt } from './pages';

const navigateToLogin = () => navigate(navigationType.setRoot, ScreenNames.login);

export function useIntroduction() {
  const [page, setPage] = useState(0);
  const { send } = useRequests();

  return {
    page,
    // With 0.9 of a page scrolled, `pageAt` floors 0.99 to 0; at 0.95 it floors 1.045 to 1, so the
    // dot changes just before the page settles.
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      setPage(pageAt(scrolledPages(nativeEvent)));
    },
    finish() {
      const record = () => {
        fireTag(AnalyticsTags.passerIntro);
        return writeText(StorageKeys.finishedIntro, 'true');
      };
      // When it can't be stored the member stays here and may press again.
      send('finish', record, navigateToLogin, () => undefined);
    },
  };
}
