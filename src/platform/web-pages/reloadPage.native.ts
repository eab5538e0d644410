/** Reloading is of no use: an installed app has all its files. */
export const reloadPage = async () => false;
