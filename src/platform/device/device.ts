export interface Device {
  /** Whether the app runs on a real device, not on an emulator. */
  isPhysical: boolean;
  brand: string | null;
  manufacturer: string | null;
  /** The maker's identifier of the model, and its name in shops. */
  modelId: string | null;
  modelName: string | null;
  name: string | null;
  osVersion: string | null;
  osBuildId: string | null;
  platformApiLevel: number | null;
  /** The year in which hardware like this counted as the best. */
  yearClass: number | null;
}

function browserVersion(): string | null {
  if (typeof navigator === 'undefined') return null;
  const [name] = /(Firefox|Edg|OPR|Chrome|Version)\/[\d.]+/.exec(navigator.userAgent) ?? [];
  return name ?? null;
}

/** A browser tells nothing of the device it runs on. */
export const device: Device = {
  isPhysical: true,
  brand: null,
  manufacturer: null,
  modelId: null,
  modelName: null,
  name: null,
  osVersion: browserVersion(),
  osBuildId: null,
  platformApiLevel: null,
  yearClass: null,
};
