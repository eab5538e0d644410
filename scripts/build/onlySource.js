/**
 * Stands in for the choice among several sizes of a picture: ours come in one, and the original measures the page
 * whenever a picture is drawn.
 */
export default (sources) => (Array.isArray(sources) ? sources[0] : sources) ?? null;
