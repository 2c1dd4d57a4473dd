import type { RowAction } from '../../../core/uploads/records';

/** The cross of a row was pressed. The last value tells some screens where the file comes from. */
export type OnPressCancel<Origin> = (
  name: string,
  action: RowAction,
  slot: number,
  origin: Origin,
) => void;
