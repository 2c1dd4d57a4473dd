import { createContext, type RefObject, use, useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

/** The fields of a form that are wrong now. */
export const WrongFields = createContext<Set<HostInstance> | null>(null);

/** Gives the ref for the view of a field: its form finds it there while it is wrong. */
export function useWrongField(isWrong: boolean): RefObject<HostInstance | null> {
  const view = useRef<HostInstance>(null);
  const wrongFields = use(WrongFields);
  useLayoutEffect(() => {
    const field = view.current;
    if (!isWrong || !field || !wrongFields) return;
    wrongFields.add(field);
    return () => void wrongFields.delete(field);
  }, [isWrong, wrongFields]);
  return view;
}
