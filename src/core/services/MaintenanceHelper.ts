import { fetchData } from '../server/fetchData';
import type { ModuleMaintenanceEntry } from '../server/records/content';
import { isAhead, maintenanceEnd } from './maintenanceEnd';
import type { MaintenanceModuleName } from './maintenanceModuleNames';

/** Says which features are under maintenance, as the content server told at the start. */
export class MaintenanceHelper {
  private static instance?: MaintenanceHelper;

  maintenanceData: ModuleMaintenanceEntry[] | null = null;

  // What was found for the module that was asked for last.
  maintenanceMode: boolean | null = null;
  moduleName: string | null = null;
  endTimer?: string | null = null;
  countDown: boolean | null = null;

  private constructor() {}

  static getInstance(): MaintenanceHelper {
    MaintenanceHelper.instance ??= new MaintenanceHelper();
    return MaintenanceHelper.instance;
  }

  /** The end of the maintenance in seconds since the epoch; null when none is known. */
  getEndTimer(): number | null {
    return maintenanceEnd(this.endTimer);
  }

  getCountDown(): boolean | null {
    return this.countDown;
  }

  /** Nobody waits for the answer: without it every feature is available. */
  getMaintenanceApi(): void {
    void fetchData
      .getModulesMaintenanceMode()
      .then(({ data }) => {
        this.maintenanceData = data.data;
      })
      .catch(() => {
        this.maintenanceMode = false;
      });
  }

  getModuleData(name: MaintenanceModuleName): ModuleMaintenanceEntry | null {
    return this.maintenanceData?.find(({ attributes }) => attributes.moduleName === name) ?? null;
  }

  isModuleFound(name: MaintenanceModuleName): boolean {
    const module = this.getModuleData(name);
    if (!module) return false;
    const { maintenanceMode, moduleName, endTimer, countDown } = module.attributes;
    Object.assign(this, { maintenanceMode, moduleName, endTimer, countDown });
    return true;
  }

  isMaintenanceActivated(name: MaintenanceModuleName): boolean {
    return this.isModuleFound(name) && this.maintenanceEligibility();
  }

  maintenanceEligibility(): boolean {
    return Boolean(this.maintenanceMode) && isAhead(this.getEndTimer());
  }
}
