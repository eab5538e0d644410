import { act } from 'react-test-renderer';

import { lookAtFace } from '../../local-server/faces/lookAtFace';
import { photographDrawing } from '../../local-server/photos/photographDrawing';
import { drawFacePhoto } from '../../local-server/pictures/facePhotos';
import { drawScene } from '../../local-server/pictures/scenes';
import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(async () => ({
  ...(await import('@/platform/cloud/auth')),
  ...(await import('@/platform/cloud/files')),
  ...(await import('@/platform/notifications/notifications')),
  ...(await import('@/server-access/endpoints/faceScans')),
  ...(await import('./faceAnalyses')),
  ...(await import('./faceScanStore')),
  ...(await import('./rescanReminder')),
  ...(await import('./scanQueries')),
}));
const { until, settled } = app;

const scans = '/api/user-face-scanners/scan';
const sent = async () => (await app.server.requests()).filter(({ path }) => path === scans).length;

let uid: string;
/** Uploads a photo of a drawing, and gives its address. */
async function photograph(name: string, drawing: string): Promise<string> {
  const png = await photographDrawing(drawing);
  const path = `faceScanner/${uid}/${name}.png`;
  return app.uploadFile(`data:image/png;base64,${png.toString('base64')}`, path);
}
const take = (region: 'eye' | 'full_front', photo_url: string) =>
  app.faceScanStore.getState().setPhotos(region, { local_uri: 'blob:x', photo_url });
const redFace = drawFacePhoto('full_front', { spots: 0, shine: 0, redness: 1 });

beforeAll(async () => {
  await app.signInWithEmail('new@velora.example', 'velora-demo');
  uid = app.currentCloudUser()!.uid;
  // Warm-up: the first photo takes long, because the server has to load its face detection.
  await lookAtFace(await photographDrawing(redFace));
}, 60_000);
afterAll(() => app.signOutOfCloud());
beforeEach(async () => {
  await app.signIn();
  app.beginScan();
});

const useScreen = () => ({ last: app.useGetLastScan().data, analysis: app.useAnalysisState() });
const analyze = () => act(async () => void app.analyzePhotos());

test('photos are judged once, however often that is asked, and the profile follows what was seen', async () => {
  const now = await app.show(useScreen);
  await settled();
  take('full_front', await photograph('face', redFace));
  app.userDetails.setState({ dimension_sensitivity: 'very sensitive' });
  // In one tick: between single presses a slow machine could finish the analysis, and the next press would rightly
  // start another.
  await act(async () => [1, 2, 3].forEach(app.analyzePhotos));
  expect(now().analysis).toBe('running');
  await until(() => now().analysis === 'idle');
  expect([now().last?.output, await sent()]).toMatchObject([{ all_concerns: { concern_redness: 2 } }, 1]);
  await settled();
  expect(app.userDetails.getState()).toMatchObject({
    skinConcerns: ['concern_redness'],
    // The quiz's answer stays, since redness doesn't tell how sensitive skin is.
    dimension_sensitivity: 'very sensitive',
    // Skin without spots on a photo may still be prone to acne.
    dimension_acne_proneness: null,
  });
});

test('the last scan is found behind pages of comparisons', async () => {
  for (const [page, is_comparison] of [true, true, false].entries()) {
    const data = [{ id: page + 1, is_comparison, output: { cheeks: 'Calm' } }];
    const body = { data, meta: { pagination: { page: page + 1, pageCount: 4 } } };
    await app.server.refuse({ path: '/api/user-face-scanners', times: 1, status: 200, body });
  }
  const now = await app.show(useScreen);
  await until(() => now().last?.id === 3);
});

test('an answer that was lost on the way is found, not asked for again', async () => {
  const now = await app.show(useScreen);
  await settled();
  const url = await photograph('face', redFace);
  take('eye', url);
  await app.server.refuse({ path: scans, drop: true, times: 1 });
  await analyze();
  await until(() => now().analysis === 'unsent');
  await app.createFaceScan({ data: { content: [app.photoItem(url)], language: 'en' } });
  const before = await sent();
  await act(async () => app.analyzeAgain());
  await until(() => now().analysis === 'idle');
  expect([now().last?.input, await sent()]).toEqual([[app.photoItem(url)], before]);
  expect(app.userDetails.getState().skinConcerns).toEqual(['concern_redness']);
});

test('photos without a face are told from a scan, and leave the profile alone', async () => {
  const now = await app.show(useScreen);
  app.userDetails.setState({ skinType: 'dry', skinConcerns: ['concern_wrinkles'] });
  take('full_front', await photograph('heat', drawScene('heat')!));
  await analyze();
  await until(() => app.faceScanStore.getState().failure === 'no_face');
  await settled();
  expect([now().last, now().analysis]).toEqual([null, 'idle']);
  const { skinType, skinConcerns } = app.userDetails.getState();
  expect([skinType, skinConcerns]).toEqual(['dry', ['concern_wrinkles']]);
});

test('one reminder stands a month after the latest scan', async () => {
  const days = ['2099-01-10T12:00', '2099-01-31T12:00'].map((day) => new Date(day));
  await Promise.all(days.map(app.remindOfNextScan));
  const pending = await app.notifications.pending();
  expect(pending.map(({ trigger }) => new Date(trigger.at))).toEqual([new Date('2099-02-28T09:09')]);
  await app.notifications.cancelAll();
});

test.each([
  ['2099-01-20', '2099-02-20'],
  ['2099-01-02', '2099-02-10'],
])('after a scan of %s on another phone, the reminder here comes on %s', async (scannedOn, expected) => {
  await app.remindOfNextScan(new Date('2099-01-10T12:00'));
  const scan = { id: 1, output: { cheeks: 'Calm' }, createdAt: `${scannedOn}T12:00` };
  const body = { data: [scan], meta: { pagination: { page: 1, pageCount: 1 } } };
  await app.server.refuse({ path: '/api/user-face-scanners', times: 1, status: 200, body });
  const now = await app.show(() => (app.RescanReminder(), useScreen()));
  await until(() => now().last?.id === 1);
  await settled();
  const pending = await app.notifications.pending();
  expect(pending.map(({ trigger }) => new Date(trigger.at))).toEqual([new Date(`${expected}T09:09`)]);
  await app.notifications.cancelAll();
});
