import { useEffect, useState } from 'react';
import { i18n } from '../../../core/i18n/i18n';
import type { LanguageCode } from '../../../core/i18n/languages';
import { navigate, navigationType, pop } from '../../../core/navigation/navigate';
import { ScreenNames } from '../../../core/navigation/ScreenNames';
import { useRequests } from '../../../core/requests/useRequests';
import { NotificationHelper } from '../../../core/services/NotificationHelper';
import { homeOf } from '../../../core/session/memberAccess';
import { storedMember } from '../../../core/session/memberRecord';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { readText } from '../../../core/storage/storage';
import { applyLanguage } from './applyLanguage';

const ignore = () => undefined;

/** The language of the app, until another one is applied. */
export function useLanguageSetting(componentId: string) {
  const [before] = useState(i18n.language);
  const [stored, setStored] = useState<string | null>(null);
  const [language, selectObject] = useState<LanguageCode | null>(null);
  const { load, send } = useRequests();

  useEffect(() => {
    const read = () => readText(StorageKeys.language);
    const show = (code: string | null) => {
      setStored(code);
      selectObject(i18n.language);
    };
    load('stored language', read, show, ignore);
  }, [load]);

  async function apply(chosen: LanguageCode) {
    const member = await storedMember();
    await applyLanguage(chosen);
    // Registers the phone anew: its messages come in this language from now on.
    const helper = new NotificationHelper();
    helper.forgetToken();
    await helper.checkPermission();
    return member?.adherent ? homeOf(member.adherent.contractType) : ScreenNames.login;
  }

  return {
    language,
    selectObject,

    /** Undefined while there is nothing to apply. */
    onDone:
      language === null || language === stored
        ? undefined
        : () =>
            send(
              'apply',
              () => apply(language),
              (root) => navigate(navigationType.setRoot, root),
              ignore,
            ),

    goBack() {
      // One that could not be stored is in force all the same.
      i18n.changeLanguage(before);
      pop(componentId);
    },
  };
}
