import {
  buyNowClick,
  dynamicLinkClick,
  logEan,
  missedEan,
  notificationClick,
  topProductsClick,
  videoClickLog,
} from './endpoints/usageLogs';

/** Sends a record of what the user did. Nobody waits for it, and a lost one is lost. */
const sender =
  <Log>(send: (log: Log) => Promise<unknown>) =>
  async (log: Log): Promise<void> => {
    try {
      await send(log);
    } catch (error) {
      console.error(error);
    }
  };

export const sendDynamicLinkFromBuilder = sender(dynamicLinkClick);
export const sendNotificationLog = sender(notificationClick);
export const sendBuyNowLog = sender(buyNowClick);
export const sendMissedEANLog = sender(missedEan);
export const sendEANLog = sender(logEan);
export const sendVideoLog = sender(videoClickLog);
export const sendTopProductsClick = sender(topProductsClick);
