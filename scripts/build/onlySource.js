/**
 * Replaces expo-image's choice among several sizes: our pictures have one, and the original forces a layout for every
 * picture.
 */
export default (sources) => (Array.isArray(sources) ? sources[0] : sources) ?? null;
