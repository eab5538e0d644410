const { contentPolicy } = jest.requireActual('./contentPolicy.mjs');

const settings = {
  EXPO_PUBLIC_VIDEO_FILES_URL: 'https://films.example/v1',
  EXPO_PUBLIC_PICTURE_HOSTS: 'https://one.example https://two.example/',
  EXPO_PUBLIC_ANALYTICS_ID: 'G-1',
  OTHER_URL: 'https://other.example',
};

test('pages run their own scripts, and reach the hosts that the settings name alone', () => {
  const rules = contentPolicy(['<script>one()</script><script src="/a.js"></script>'], settings).split('; ');
  const hosts = 'https://films.example https://one.example https://two.example';
  expect(rules).toEqual(
    expect.arrayContaining([
      "script-src 'self' 'wasm-unsafe-eval' 'sha256-HR7iaask9daLMRRskMI++QeJtjWDOjyPA6lGzYGzKW4='",
      `img-src 'self' data: blob: OWN-ADDRESSES ${hosts}`,
      `connect-src 'self' data: blob: OWN-ADDRESSES ${hosts} https://www.google-analytics.com`,
      `frame-src 'self' ${hosts}`,
    ]),
  );
});
