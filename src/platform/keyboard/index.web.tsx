import { ScrollView, View } from 'react-native';
import type {
  AboveKeyboard as AboveKeyboardType,
  FieldScroller as FieldScrollerType,
  KeyboardFrame as KeyboardFrameType,
  UseKeyboardHeight,
} from './types';

// A browser keeps what is typed in sight by itself.
export const KeyboardFrame: KeyboardFrameType = ({ children }) => children;
export const AboveKeyboard: AboveKeyboardType = View;
export const FieldScroller: FieldScrollerType = ScrollView;
export const useKeyboardHeight: UseKeyboardHeight = () => 0;
