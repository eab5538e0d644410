import {
  buyNowClick,
  dynamicLinkClick,
  logEan,
  missedEan,
  notificationClick,
  topProductsClick,
  videoClickLog,
} from './endpoints/usageLogs';

/** Fire and forget: sends a log record without making anybody wait; a failed one isn't sent again. */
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
