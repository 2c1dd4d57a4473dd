/*
 * Shows the name of the app in the middle of a white page for one second, then makes the login
 * screen the root.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { navigate, navigationType } from '../../core/navigation/navigate';
import { ScreenNames } from '../../core/navigation/ScreenNames';
import { color } from '../../core/theme/color';

export function SplashScreen() {
  useEffect(() => {
    const timer = setTimeout(() => navigate(navigationType.setRoot, ScreenNames.login), 1000);
    // Without this, a page that is gone before the second is over would still navigate.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.page}>
      <Text style={styles.name}>Lumo Zazuz</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.white },
  name: { fontFamily: 'Barlow-SemiBold', fontSize: 20, color: color.forestGreen },
});
