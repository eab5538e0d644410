export interface RequestMetric {
  attribute(name: string, value: string): void;
  /** Ends the measurement; without an answer the request has failed. */
  stop(answer?: { status?: number; contentType?: string }): void;
}

/**
 * Measures one request. The figures stand in the runtime's own performance timeline, where the browser's and
 * the phones' tools show them.
 */
export function startRequestMetric(method: string, url: string): RequestMetric {
  const start = performance.now();
  const attributes: Record<string, string> = {};
  return {
    attribute(name, value) {
      attributes[name] = value;
    },
    stop(answer = {}) {
      const detail = { ...attributes, ...answer };
      const name = `${method} ${url}`;
      performance.measure(name, { start, end: performance.now(), detail });
      // Observers have received the entry; without clearing, the timeline would grow as long as the app runs.
      performance.clearMeasures(name);
    },
  };
}
