type Reporting = typeof import('./clicks') & typeof import('./crashLog');

interface Sent {
  url: string;
  body: { events: Record<string, unknown>[]; [field: string]: unknown };
}

const settings = {
  NODE_ENV: 'production',
  EXPO_PUBLIC_ANALYTICS_URL: 'http://figures',
  EXPO_PUBLIC_ANALYTICS_ID: 'G-1',
  EXPO_PUBLIC_CRASH_REPORTS_URL: 'http://errors',
  EXPO_PUBLIC_CRASH_REPORTS_KEY: 'key',
};

let sent: Sent[];

/** The reports of a build that names its services, or of one that names none. */
function build(env: Record<string, string>): Reporting {
  jest.resetModules();
  process.env = { ...process.env, ...env };
  return { ...require('./clicks'), ...require('./crashLog') };
}

const before = process.env;

beforeEach(() => {
  sent = [];
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(global, 'fetch').mockImplementation(async (url, options) => {
    sent.push({ url: String(url), body: JSON.parse(String(options?.body)) });
    return new Response();
  });
});

afterEach(() => {
  process.env = before;
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('taps are reported together, by names that the service takes', () => {
  const { setScreen, setUserId, simpleClick } = build(settings);
  setUserId('u1');
  simpleClick('Add to list: Serum #2');
  simpleClick('👍'.repeat(30));
  simpleClick('homeShortcuts_search');
  setScreen('ProductDetails');
  expect(sent).toEqual([]);
  jest.advanceTimersByTime(5000);
  expect(sent).toHaveLength(1);
  expect(sent[0]?.body).toMatchObject({
    user_id: 'u1',
    events: [
      { name: 'Add_to_list__Serum__2' },
      { name: '_'.repeat(40) },
      { name: 'homeShortcuts_search' },
      { name: 'page_view', params: { page_title: 'ProductDetails', page_location: 'ProductDetails' } },
    ],
  });
});

test('an error is reported with its place and with what led to it', () => {
  const { crashLog, recordErrorLog, simpleClick } = build(settings);
  crashLog('App Init');
  simpleClick('Save');
  recordErrorLog(new RangeError('too far'));
  const event = sent.find(({ url }) => url === 'http://errors')?.body.events[0];
  expect(event).toMatchObject({
    exceptions: [{ errorClass: 'RangeError', message: 'too far' }],
    breadcrumbs: [{ name: 'click', metaData: { click: 'Save' } }],
    metaData: { log: { lines: [expect.stringContaining('App Init')] } },
  });
  expect(JSON.stringify(event)).toContain('reporting.test.ts');
});

test('a build that names no services sends nothing', () => {
  const { recordErrorLog, simpleClick } = build({ NODE_ENV: 'production' });
  simpleClick('Save');
  recordErrorLog('failed');
  jest.advanceTimersByTime(60_000);
  expect(sent).toEqual([]);
});
