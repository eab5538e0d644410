import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const example = readFileSync('.env.example', 'utf8');
const withoutProject = example
  .replace(/YOUR-/g, 'our-')
  .replace(/^EXPO_PUBLIC_CLOUD_PROJECT=.*/m, 'EXPO_PUBLIC_CLOUD_PROJECT=');

test.each([
  ['as it comes', example, example.match(/^[^#\n].*YOUR-.*/gm)!],
  ['without its project', withoutProject, ['EXPO_PUBLIC_CLOUD_PROJECT=']],
  ['filled in', example.replace(/YOUR-/g, 'our-'), undefined],
])('the example of the settings %s', (_, content, unfilled) => {
  const folder = mkdtempSync(join(tmpdir(), 'velora-settings-'));
  mkdirSync(join(folder, 'scripts/build'), { recursive: true });
  cpSync('scripts/build/readSettings.mjs', join(folder, 'scripts/build/readSettings.mjs'));
  writeFileSync(join(folder, '.env'), content);
  const { status, stderr } = spawnSync(process.execPath, ['scripts/build/readSettings.mjs'], { cwd: folder });
  rmSync(folder, { recursive: true });
  expect(status).toBe(unfilled ? 1 : 0);
  expect(String(stderr).trim().split('\n').slice(1)).toEqual(unfilled ?? []);
});
