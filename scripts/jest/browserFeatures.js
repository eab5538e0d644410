// jsdom has no media queries; components ask for the colour scheme and for reduced motion.
window.matchMedia ??= (query) => ({
  matches: false,
  media: query,
  addListener() {},
  removeListener() {},
  addEventListener() {},
  removeEventListener() {},
});

// jsdom doesn't draw either: pictures show their blurred placeholders on a canvas.
HTMLCanvasElement.prototype.getContext = () => null;

// jsdom has no layout either, so nothing ever changes its size.
window.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
Range.prototype.getBoundingClientRect ??= () => document.body.getBoundingClientRect();

// jsdom lacks the performance timeline of browsers.
performance.measure ??= () => undefined;
performance.clearMeasures ??= () => undefined;
