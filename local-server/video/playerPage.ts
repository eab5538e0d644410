import type { ServerAnswer } from '../frame/service';

/**
 * A page with one player. It speaks with the page around it as YouTube's player does: it reports each state by its
 * number, and obeys "playVideo" and "pauseVideo".
 */
export function playerPage(id: string, query: URLSearchParams): ServerAnswer {
  const hasControls = query.get('controls') !== '0';
  const body = `<!doctype html><html lang="en"><meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>Video</title>
    <style>html, body { margin: 0; height: 100%; background: #000 } video { display: block; width: 100%; height: 100% }</style>
    <video src="/video/${id}/medium.mp4" poster="/video/${id}/thumbnail.png" playsinline${hasControls ? ' controls' : ''}></video>
    <script>${script}</script></html>`;
  return { status: 200, headers: { 'content-type': 'text/html; charset=utf-8' }, body };
}

const script = `
  const video = document.querySelector('video');
  const states = { ended: 0, playing: 1, pause: 2, waiting: 3 };
  const tell = (event, info) => {
    if (parent !== window) parent.postMessage(JSON.stringify({ event, info, id: 1, channel: 'widget' }), '*');
  };
  for (const [name, state] of Object.entries(states)) {
    // Browsers pause a video before they end it; that pause isn't reported.
    video.addEventListener(name, () => { if (name !== 'pause' || !video.ended) tell('onStateChange', state); });
  }
  addEventListener('message', ({ data }) => {
    let message;
    try { message = JSON.parse(data); } catch { return; }
    if (message.event === 'listening') tell('onReady', null);
    if (message.func === 'playVideo') video.play().catch(() => {});
    if (message.func === 'pauseVideo') video.pause();
  });
`;
