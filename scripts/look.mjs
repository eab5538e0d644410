// Takes pictures of screens for human eyes, signed in as the demo account: light, dark, narrow in Spanish, wide.
//   node scripts/look.mjs '/ExploreStack/ProductDetails?item=30' /HomeStack
//   --press Save    presses a button first, by its English name; may be given several times
//   --height 2000   shows more of a long screen
//   --newcomer      as somebody who has nothing in the app yet
import { parseArgs } from 'node:util';

import { require as load } from 'tsx/cjs/api';

import { buildWebApp } from './build/buildWebApp.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    press: { type: 'string', multiple: true, default: [] },
    height: { type: 'string', default: '844' },
    newcomer: { type: 'boolean', default: false },
  },
});

const { code, output } = await buildWebApp();
if (code !== 0) {
  console.error(output);
  process.exit(1);
}

const { closeBrowser, newPhone } = load('../e2e/support/browser.ts', import.meta.url);
const { takePictures } = load('../e2e/support/look.ts', import.meta.url);
const { startServer } = load('../e2e/support/serverProcess.ts', import.meta.url);
const { signIn, signInAsNewcomer } = load('../e2e/support/signIn.ts', import.meta.url);

const server = await startServer({});
try {
  const page = await newPhone({ baseURL: server.address });
  page.on('pageerror', (error) => console.error(error.stack));
  page.setDefaultTimeout(10_000);
  await (values.newcomer ? signInAsNewcomer(page) : signIn(page));
  for (const address of positionals.length > 0 ? positionals : ['/']) {
    await page.goto(address);
    for (const name of values.press) await page.getByRole('button', { name }).first().click();
    const name = address.replace(/\W+/g, '-').replace(/^-|-$/g, '') || 'home';
    for (const path of await takePictures(page, name, Number(values.height))) console.log(path);
  }
} finally {
  await closeBrowser();
  await server.close();
}
