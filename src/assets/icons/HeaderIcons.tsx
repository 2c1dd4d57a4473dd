import { ClockHistoryIcon } from './ClockHistoryIcon';

export const HeaderIconNames = { clockHistoryIcon: 'clockHistoryIcon' } as const;

export type HeaderIconName = keyof typeof HeaderIconNames;

type Props = {
  /** Any other name draws nothing. */
  name?: HeaderIconName;
  width?: number;
  height?: number;
  color?: string;
};

/** The drawing of a header, by its name. */
export function HeaderIcons({ name, ...props }: Props) {
  return name === HeaderIconNames.clockHistoryIcon ? <ClockHistoryIcon {...props} /> : null;
}
