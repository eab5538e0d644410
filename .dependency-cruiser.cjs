/** Which way imports point: every rule here is one sentence of the house's layout. */
const features =
  'product-details|onboarding-quiz|product-search|routine-core|routine-player|daily-tracking|product-scanning|saved-lists|compare-evaluate|face-scanner|learning|home-profile|messaging|product-cards';

module.exports = {
  forbidden: [
    {
      name: 'no-cycles',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'platform-and-texts-stand-alone',
      severity: 'error',
      from: { path: '^src/(platform|ui-texts)/' },
      to: { path: '^src/', pathNot: '^src/(platform|ui-texts|assets)/' },
    },
    {
      name: 'language-stands-on-the-platform',
      severity: 'error',
      from: { path: '^src/app-shell/language/' },
      to: { path: '^src/', pathNot: '^src/(platform|ui-texts|app-shell/language)/' },
    },
    {
      name: 'foundations-know-no-features',
      severity: 'error',
      from: { path: '^src/(server-access|design-system)/', pathNot: '^src/server-access/endpoints/' },
      to: {
        path: '^src/',
        pathNot: '^src/(platform|ui-texts|assets|app-shell/language|server-access|design-system)/',
      },
    },
    {
      name: 'endpoints-know-records-alone',
      comment:
        'Record types may come from the features that read them, values only from the words of the catalogue.',
      severity: 'error',
      from: { path: '^src/server-access/endpoints/' },
      to: {
        path: '^src/',
        pathNot:
          '^src/(platform|app-shell/language|server-access|product-knowledge/(productFields|countries))',
        dependencyTypesNot: ['type-only'],
      },
    },
    {
      name: 'product-knowledge-knows-no-features',
      severity: 'error',
      from: { path: '^src/product-knowledge/' },
      to: {
        path: '^src/',
        pathNot:
          '^src/(platform|ui-texts|assets|app-shell/(language|user)|server-access|design-system|product-knowledge)/',
      },
    },
    {
      name: 'screens-are-reached-by-route-name',
      severity: 'error',
      from: { path: `^src/(${features}|app-shell)/`, pathNot: '^src/app-shell/navigation/' },
      to: { path: `^src/(${features})/screens/`, pathNot: '^src/$1/screens/' },
    },
    {
      name: 'only-start-up-imports-navigation-screens',
      severity: 'error',
      from: { path: `^src/(${features})/` },
      to: {
        path: '^src/app-shell/(navigation|start-up)/',
        pathNot:
          '^src/app-shell/(navigation/(navigationRef|routes|headerOptions|addressParams|lazyScreen|featureRoute)|start-up/featureStartUp)\\.tsx?$',
      },
    },
    {
      name: 'the-ground-floor-knows-no-features',
      severity: 'error',
      from: { path: '^src/app-shell/(language|user|session|sharing)/' },
      to: { path: `^src/((${features})|app-shell/(navigation|start-up|updates))/` },
    },
    {
      name: 'parts-are-their-features-own',
      comment: 'What other features may use lies beside the folder.',
      severity: 'error',
      from: { path: '^src/([^/]+)/' },
      to: { path: `^src/(${features})/parts/`, pathNot: '^src/$1/' },
    },
    {
      name: 'the-app-does-not-import-the-server',
      severity: 'error',
      from: { path: '^src/' },
      to: { path: '^(local-server|e2e|scripts)/' },
    },
    {
      name: 'vendor-doors-are-in-platform',
      comment: 'The phone, the browser and the cloud are reached through src/platform alone.',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/platform/' },
      to: {
        path: 'node_modules/(firebase|@firebase|react-native-mmkv|expo-(?!image/|linear-gradient|blur|status-bar|font)[a-z-]+|@react-native-community/netinfo)/',
      },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '(^|/)(dist|data)/|\\.test\\.tsx?$' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.d.ts', '.js', '.json'] },
  },
};
