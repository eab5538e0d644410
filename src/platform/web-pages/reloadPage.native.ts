/** An installed app has all its files. */
export const reloadPage = async () => false;
