/** The timeout of every wait, in milliseconds. PATIENCE sets it in seconds, for busy machines. */
export const patience = Number(process.env.PATIENCE ?? 10) * 1000;
