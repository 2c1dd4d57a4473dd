import axios from 'axios';
import Constants from 'expo-constants';

const baseURL: string | undefined = Constants.expoConfig?.extra?.settings?.DEVICE_STAND_IN_URL;

/**
 * Plays the parts of a phone that a browser lacks. Browser halves only; without it they behave
 * like a phone that lacks them too.
 */
export const deviceStandIn = baseURL ? axios.create({ baseURL }) : undefined;
