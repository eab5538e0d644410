/** Where the device keeps what it knows of a notification: by its id, or by the name of the reminder that it is. */
export const notificationKey = (idOrName: string): string => `notifications.${idOrName}`;
