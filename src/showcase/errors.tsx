/*
 * Raises the different request failures on demand and shows what the error modal makes of them.
 * The failures go to `errorApiHelper` together with `setError`, and the modal draws whatever then
 * stands in `error`, visible while `showAlert` is true. The icon buttons skip the helper and write
 * an alert into that state directly. The screen sits in a stack navigator tied to `navigationRef`,
 * so code that navigates through that ref finds routes here.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { Button, Text, View } from 'react-native';
import { errorApiHelper, noError } from '../core/errors/errorApiHelper';
import { translate } from '../core/i18n/translate';
import { navigationRef } from '../core/navigation/navigate';
import { ScreenNames } from '../core/navigation/ScreenNames';
import { fetchData } from '../core/server/fetchData';
import { ApiError } from '../core/server/http';
import { LoadingIndicator } from '../ui/basics/LoadingIndicator';
import { ErrorApiModal } from '../ui/errors/ErrorApiModal';
import { logIn } from './logIn';

/**
 * Builds a failure that carries a server response, unlike the network, storage and timeout entries
 * below, which have only a message or a code.
 */
const answered = (status: number, data: object) =>
  new ApiError('Refused', { response: { status, data, headers: {} } });

/**
 * Keys serve as button titles and values go to the helper untouched. `Autre` is undefined on
 * purpose of its type, `unknown`: `Object.entries` still lists the key, so its button appears and
 * passes undefined on.
 */
const failures: Record<string, unknown> = {
  'Sans réseau': new ApiError('Network Error'),
  'Téléphone plein': new ApiError('Storage Error'),
  'Trop lent': new ApiError('slow', { code: 'ECONNABORTED' }),
  'Erreur du serveur': answered(500, {}),
  'Session expirée': answered(400, { error_description: 'Token is not active' }),
  Refusé: answered(400, {
    message: 'Numéro inconnu||Ce numéro <b>0600000099</b> n’est rattaché à aucun contrat.',
    code: 'ZD-I3',
  }),
  Autre: undefined,
};

/**
 * Each name is used twice by its button, as the alert's title and as its icon, so a picture can be
 * matched to its name.
 */
const icons = ['token_expired', 'I2', 'I3', 'I4', 'I5', 'I6', 'I7', 'I8', 'I9', 'I10'];

function Errors() {
  const [error, setError] = useState(noError);
  const [isLoading, setLoading] = useState(false);
  // Goes from false to true only. Until then the modal's `secondLabel` is the value false instead
  // of a text.
  const [hasTwoButtons, setTwoButtons] = useState(false);
  const [state, setState] = useState('');
  // Returns a handler instead of acting at once, so `hide('premier')` can be passed as a prop.
  // Only `showAlert` is changed and the other fields of `error` are kept, so the modal still has
  // its contents while it goes away.
  const hide = (how: string) => () => {
    setError({ ...error, showAlert: false });
    setState(how);
  };

  const call = async () => {
    setLoading(true);
    try {
      await fetchData.getUserInfo();
      setLoading(false);
    } catch (failure) {
      // Loading is switched off before the helper runs, so the indicator doesn't stay up along
      // with the error modal. The success path needs its own call, as nothing follows the `try`.
      setLoading(false);
      errorApiHelper(failure, setError);
    }
  };

  return (
    <View style={{ gap: 8 }}>
      <Text>État : {state}</Text>
      {['0600000001', '0600000002', '0600000007'].map((login) => (
        <Button
          key={login}
          title={`Connecter ${login}`}
          onPress={() => logIn(login).then(() => setState(`connecté ${login}`))}
        />
      ))}
      <Button title="Appeler" onPress={call} />
      <Button title={`Deux boutons : ${hasTwoButtons}`} onPress={() => setTwoButtons(true)} />
      {Object.entries(failures).map(([name, failure]) => (
        <Button key={name} title={name} onPress={() => errorApiHelper(failure, setError)} />
      ))}
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {icons.map((icon) => (
          <Button
            key={icon}
            title={icon}
            onPress={() =>
              setError({ ...noError, showAlert: true, alertType: 'popupAlert', title: icon, icon })
            }
          />
        ))}
      </View>
      <LoadingIndicator isLoading={isLoading} />
      <ErrorApiModal
        errorApiResponse={error}
        show={error.showAlert}
        callback={hide('fermé')}
        firtsLabel={translate('login_help')}
        firstCallback={hide('premier')}
        secondLabel={hasTwoButtons && translate('api_error_alert_button_2')}
        secondCallback={hide('second')}
        accessibilityLabel="showcase"
      />
    </View>
  );
}

/**
 * Created once, outside any component: a navigator made during render would be a new component
 * type each time, and its screens would lose their state.
 */
const Stack = createStackNavigator();

/** With the screens that an error can lead to. */
export default function ErrorsWithScreens() {
  return (
    <View style={{ height: 760 }}>
      <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Errors" component={Errors} />
          {[ScreenNames.login, ScreenNames.home, ScreenNames.amcHome].map((name) => (
            <Stack.Screen key={name} name={name}>
              {() => <Text>Écran {name}</Text>}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  );
}
