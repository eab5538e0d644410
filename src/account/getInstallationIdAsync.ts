import { whenIdle } from '@/platform/app-state/whenIdle';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { installationId } from '@/platform/device/installationId';
import { installReferrer } from '@/platform/device/installReferrer';
import { preferredLanguages } from '@/platform/locale/preferredLanguages';
import { pickFields } from '@/product-knowledge/pickFields';
import { sendInitLog } from '@/server-access/endpoints/account';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { fetchPublicIP } from '@/server-access/outside-services/fetchPublicIP';

const loggedFacts = [
  'os',
  'osVersion',
  'model',
  'brand',
  'deviceYearClass',
  'manufacturer',
  'deviceName',
  'platformApiLevel',
  'osBuildId',
] as const;

/** The installation's id. Also reports the device to the server, in the background. */
export async function getInstallationIdAsync(): Promise<string> {
  const id = installationId();
  // Reported when the browser is idle, because reading its locale takes 20 ms.
  whenIdle(() => inBackground(logInstallation(id), 'Cannot log the installation'));
  return id;
}

async function logInstallation(id: string) {
  await sendInitLog({
    installationId: id,
    ...pickFields(deviceInfo, loggedFacts),
    locale: deviceInfo.locale.languageTag,
    locales: preferredLanguages(),
    ip_address: await fetchPublicIP(),
    getInstallReferrerAsync: await installReferrer(),
  });
}
