import { type ReactNode, useEffect, useState } from 'react';
import type { MaintenanceModuleName } from '../../../core/services/maintenanceModuleNames';
import { ModuleGate } from '../../../shared/maintenance/ModuleGate';
import { LHTourGuideProvider } from '../../../ui/tour/LHTourGuideProvider';

type Props = {
  module: MaintenanceModuleName;
  componentId: string;
  /** Runs under maintenance, too. */
  onOpening?: () => void;
  /** Draws the finder. What it is given opens all anew, once, when access to the position is given. */
  children: (onGranted?: () => void) => ReactNode;
};

/** What stands around a finder: its maintenance, and its tour. */
export function FinderGate({ module, componentId, onOpening, children }: Props) {
  const [isSecond, setSecond] = useState(false);
  return (
    <Opening key={String(isSecond)} onOpening={onOpening}>
      <ModuleGate module={module} componentId={componentId}>
        <LHTourGuideProvider>
          {children(isSecond ? undefined : () => setSecond(true))}
        </LHTourGuideProvider>
      </ModuleGate>
    </Opening>
  );
}

function Opening({ onOpening, children }: Pick<Props, 'onOpening'> & { children: ReactNode }) {
  const [open] = useState(() => onOpening);
  useEffect(() => open?.(), [open]);
  return children;
}
