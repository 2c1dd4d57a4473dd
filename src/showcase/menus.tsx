/*
 * Opens the side menu shown without an account, or that of a sample member for either of two
 * contract types. `open` holds the value that belongs to one menu, and each menu compares itself
 * with it, so one at most is out. The actions passed to the menus don't do their work: they only
 * write their name into `last`, which the screen prints.
 */
import { useState } from 'react';
import { Button, Text } from 'react-native';
import type { Beneficiary } from '../core/server/records/member';
import { BiometricsHelper } from '../core/services/BiometricsHelper';
import { contractType } from '../core/tables/contractType';
import { OnlineSideMenu } from '../screens/home/kit/menu/OnlineSideMenu';
import { OfflineSideMenu } from '../screens/startup/login/menu/OfflineSideMenu';
import { reorderBenifits } from '../ui/beneficiaries/reorderBenifits';

/**
 * Each entry yields both a button and a menu, matched by the value itself; adding a type here is
 * enough to get both.
 */
const variants = [contractType.firstDirham, contractType.amcAmo];

/**
 * The contract type here stays the same for both member menus; what varies between them is the
 * separate `contractType` prop.
 */
const userInfo = {
  name: 'Salma Bennani',
  sex: 'F',
  phone: '0600000001',
  adherentNumber: 1001,
  contractNumber: 1,
  category: 1,
  contractType: contractType.pdh,
} as const;

const { name, sex } = userInfo;
const member: Beneficiary = {
  beneficiaryName: name,
  sex,
  type: 'Adhérent principal',
  beneficiaryNumber: '1',
};
/**
 * Worked out once when the module loads, from a list of one member. The menus assert that the
 * result is present, so the list must keep an entry that `reorderBenifits` returns as the main
 * one.
 */
const { mainBenifit } = reorderBenifits([member]);

/** The menu before a login, and those of members by contract. */
export default function Menus() {
  // Null closes all menus. Compare strictly, as the menu without an account uses a falsy value
  // that a truthiness test would take for closed.
  const [open, setOpen] = useState<string | null>(null);
  const [last, setLast] = useState('');
  const close = () => setOpen(null);
  // Returns a handler bound to the action's name, so `show('logOut')` logs nobody out and just
  // displays `logOut`.
  const show = (action: string) => () => setLast(action);
  // Set on the shared instance in the render itself, so the value is already there when the menus
  // below render. It outlives this screen.
  BiometricsHelper.getInstance().sensorIsAvailable = true;
  return (
    <>
      <Button title="Sans compte" onPress={() => setOpen('')} />
      {variants.map((variant) => (
        <Button key={variant} title={variant} onPress={() => setOpen(variant)} />
      ))}
      <Text>Dernière action : {last}</Text>
      <OfflineSideMenu
        showSideDrawer={open === ''}
        closeDrawer={close}
        componentId="showcase"
        showOnboardingHelp={show('showOnboardingHelp')}
        showProspecting={show('showProspecting')}
        onPressVideoTheque={show('onPressVideoTheque')}
      />
      {variants.map((variant) => (
        <OnlineSideMenu
          key={variant}
          showSideDrawer={open === variant}
          closeDrawer={close}
          componentId="showcase"
          mainBenifit={mainBenifit!}
          userInfo={userInfo}
          avatar={null}
          homeData={{ modifyRib: true, rib: null }}
          contractType={variant}
          screen={{
            goToNewPecScreen: show('goToNewPecScreen'),
            gotoRepaymentScreen: show('gotoRepaymentScreen'),
            showOnboardingHelp: show('showOnboardingHelp'),
            gotoPecScreen: show('gotoPecScreen'),
            gotoDevisScreen: show('gotoDevisScreen'),
            gotoDevisDeposit: show('gotoDevisDeposit'),
          }}
          showProfilDetails={show('showProfilDetails')}
          downloadLettreAffiliation={show('downloadLettreAffiliation')}
          logOut={show('logOut')}
          reload={show('reload')}
        />
      ))}
    </>
  );
}
