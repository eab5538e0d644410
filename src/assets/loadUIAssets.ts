import { loadIcons } from './icons/iconPaths';

/**
 * Brings in the pictures that the first screens do without, once a run. An icon that is shown earlier asks for
 * them itself.
 */
export const loadUIAssets = (): Promise<void> => loadIcons();
