import { useState } from 'react';
import { Button, ScrollView, Text } from 'react-native';
import { BiometricsHelper } from '../core/services/BiometricsHelper';
import { contractType } from '../core/tables/contractType';
import { menuListItemGenerator } from '../screens/home/menu/menuListItemGenerator';
import { sideDrawerCallBacks } from '../screens/home/menu/sideDrawerCallBacks';
import { OfflineSideMenu } from '../screens/startup/menus/OfflineSideMenu';
import { MenuSections } from '../shared/menus/MenuSections';
import { MenuTop } from '../shared/menus/MenuTop';
import { SideDrawer } from '../ui/sideDrawer/SideDrawer';

const variants = [contractType.firstDirham, contractType.amcAmo];

/** The menu before a login, and the entries of members by contract. */
export default function Menus() {
  const [open, setOpen] = useState<string | null>(null);
  const [last, setLast] = useState('');
  const close = () => setOpen(null);
  const show = (name: string) => () => setLast(name);
  BiometricsHelper.getInstance().sensorIsAvailable = true;
  const homeData = { modifyRib: true, rib: null };
  const screen = {
    goToNewPecScreen: show('goToNewPecScreen'),
    gotoRepaymentScreen: show('gotoRepaymentScreen'),
    showOnboardingHelp: show('showOnboardingHelp'),
    gotoPecScreen: show('gotoPecScreen'),
    gotoDevisScreen: show('gotoDevisScreen'),
    gotoDevisDeposit: show('gotoDevisDeposit'),
  };
  const userInfo = {
    name: 'Salma Bennani',
    sex: 'F',
    phone: '0600000001',
    adherentNumber: 1001,
    contractNumber: 1,
    category: 1,
    contractType: contractType.pdh,
  } as const;
  const member = { homeData, userInfo, reload: show('reload') };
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
        <SideDrawer key={variant} visible={open === variant} onClose={close}>
          <MenuTop closeDrawer={close}>
            <Text style={{ color: 'white', textAlign: 'center' }}>{userInfo.name}</Text>
          </MenuTop>
          <ScrollView>
            <MenuSections
              sections={menuListItemGenerator(
                sideDrawerCallBacks(close, 'showcase', screen, member),
                homeData,
                variant,
              )}
            />
          </ScrollView>
        </SideDrawer>
      ))}
    </>
  );
}
