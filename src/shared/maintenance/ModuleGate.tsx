import { type ReactNode, useState } from 'react';
import { pop } from '../../core/navigation/navigate';
import { useBackButton } from '../../core/navigation/useBackButton';
import { MaintenanceHelper } from '../../core/services/MaintenanceHelper';
import type { MaintenanceModuleName } from '../../core/services/maintenanceModuleNames';
import { MaintenanceView } from './MaintenanceView';

type Props = {
  module: MaintenanceModuleName;
  /** The screen that it stands in. */
  componentId: string;
  /** Where "OK" and the phone's back button lead; without it, they close the screen. */
  onLeave?: () => void;
  /** Mounted once the module can be used: what a screen does at its start belongs in here. */
  children: ReactNode;
};

/** Keeps a part of the app closed while the content server has it under maintenance. */
export const ModuleGate = (props: Props) => <Gate key={props.module} {...props} />;

function Gate({ module, componentId, onLeave = () => pop(componentId), children }: Props) {
  const [maintenance, setMaintenance] = useState(() => maintenanceOf(module));
  if (!maintenance) return children;
  return <Closed {...maintenance} reload={() => setMaintenance(null)} pop={onLeave} />;
}

function maintenanceOf(module: MaintenanceModuleName) {
  const helper = MaintenanceHelper.getInstance();
  if (!helper.isMaintenanceActivated(module)) return null;
  return { endTimer: helper.getEndTimer(), countDown: helper.getCountDown() };
}

type ClosedProps = {
  endTimer: number | null;
  countDown: boolean | null;
  reload: () => void;
  pop: () => void;
};

function Closed(props: ClosedProps) {
  useBackButton(props.pop);
  return <MaintenanceView {...props} />;
}
