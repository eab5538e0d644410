import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

const day = '2026-03-04';

const app = openTestEndpoints(() => import('./faceScans'));

test('face scans and their comparison', async () => {
  const { api, server, user } = app;
  await user.put(`user-datas/${user.session.userData?.user_details?.id}`, { data: { skinType: 'oily' } });
  const photo = { type: 'image_url', image_url: { url: `${server.url}/face.png`, detail: 'high' } } as const;
  const scan = (await api.createFaceScan({ data: { content: [photo], language: 'en' } })).data;
  expect(scan.output).toMatchObject({ skin_type: ['oily', expect.any(String)] });
  await api.updateFaceScan(scan.entry_id, 4);
  expect((await api.getFaceScans()).data).toMatchObject({
    data: [{ id: scan.entry_id, rating: 4 }],
    meta: { pagination: { page: 1 } },
  });
  const compared = await api.createFaceScanComparison({
    first_urls: [photo.image_url.url],
    first_datetime: day,
    second_urls: [photo.image_url.url],
    second_datetime: day,
    first_scan_results: JSON.stringify(scan.output),
    log_date: day,
    language: 'en',
  });
  expect(compared.data.output).toBeTruthy();
});
