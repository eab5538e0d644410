import type { Page } from '@playwright/test';

const threeYears = 3 * 365;

/** The statistics of every day before the demo account's own, as the app writes them. */
export async function addThreeYears(page: Page) {
  await page.evaluate(async (days) => {
    const account = JSON.parse(localStorage.getItem('firebase:authUser:local-cloud-key:[DEFAULT]')!);
    const documents = 'projects/velora-local/databases/(default)/documents';
    const count = { integerValue: '2' };
    const half = { mapValue: { fields: { used: count, missed: { integerValue: '0' }, total: count } } };
    const fields = { moods: count, notes: count, products: { booleanValue: true }, am: half, pm: half };
    const writes = Array.from({ length: days }, (_, daysAgo) => {
      const day = new Date(Date.now() - (daysAgo + 100) * 86_400_000).toISOString().slice(0, 10);
      return { update: { name: `${documents}/routine_journal/${account.uid}/daily_stats/${day}`, fields } };
    });
    for (let start = 0; start < days; start += 400) {
      const answer = await fetch(`/v1/${documents}:commit`, {
        method: 'POST',
        headers: { Authorization: `Bearer ${account.stsTokenManager.accessToken}` },
        body: JSON.stringify({ writes: writes.slice(start, start + 400) }),
      });
      if (!answer.ok) throw new Error(`The days were answered with ${answer.status}`);
    }
  }, threeYears);
}
