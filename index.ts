import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { App } from './src/startup/entry/App';

LogBox.ignoreAllLogs();
registerRootComponent(App);
