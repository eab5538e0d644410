import { installationId } from '@/platform/device/installationId';
import { installReferrer } from '@/platform/device/installReferrer';
import { preferredLanguages } from '@/platform/locale/preferredLanguages';
import { sendInitLog } from '@/server-access/endpoints/account';
import { deviceInfo } from '@/server-access/utilities/deviceInfo';
import { fetchPublicIP } from '@/server-access/utilities/fetchPublicIP';

/** The installation's id; tells the server about the device on the way, without anybody waiting for it. */
export async function getInstallationIdAsync(): Promise<string> {
  const id = installationId();
  logInstallation(id).catch((error) => console.warn('Cannot log the installation:', error));
  return id;
}

async function logInstallation(id: string) {
  const { locale, os, osVersion, model, brand, manufacturer, deviceName } = deviceInfo;
  const { deviceYearClass, platformApiLevel, osBuildId } = deviceInfo;
  await sendInitLog({
    installationId: id,
    os,
    osVersion,
    model,
    brand,
    deviceYearClass,
    manufacturer,
    deviceName,
    platformApiLevel,
    osBuildId,
    locale: locale.languageTag,
    locales: preferredLanguages(),
    ip_address: await fetchPublicIP(),
    getInstallReferrerAsync: await installReferrer(),
  });
}
