import { Platform } from 'react-native';

/**
 * Where this build finds its servers, and the keys it shows them. Everything has a default that fits the
 * local server; a real installation sets EXPO_PUBLIC_… variables when it builds the app.
 */
const servedFrom =
  Platform.OS === 'web' && typeof window !== 'undefined' ? window.location.origin : 'http://127.0.0.1:4310';

/** An address copied from a browser ends in a slash, which would be doubled before a path. */
const serverURL = (process.env.EXPO_PUBLIC_SERVER_URL ?? servedFrom).replace(/\/$/, '');
/** Where people get the app: as it runs in browsers, its own address will do. */
const downloadPage = process.env.EXPO_PUBLIC_DOWNLOAD_URL ?? serverURL;
/** The local server's stand-in for a social network; a real installation names its own. */
const channelTwin = (name: string) =>
  process.env.EXPO_PUBLIC_CLOUD_PROJECT ? '' : `${serverURL}/site/${name}`;

export const settings = {
  /** The content server; its paths begin with /api/. */
  serverURL,
  search: {
    url: process.env.EXPO_PUBLIC_SEARCH_URL ?? `${serverURL}/search`,
    key: process.env.EXPO_PUBLIC_SEARCH_KEY ?? 'local-search-key',
  },
  cloud: {
    apiKey: process.env.EXPO_PUBLIC_CLOUD_API_KEY ?? 'local-cloud-key',
    projectId: process.env.EXPO_PUBLIC_CLOUD_PROJECT ?? 'velora-local',
    storageBucket: process.env.EXPO_PUBLIC_CLOUD_BUCKET ?? 'velora-local',
    appId: process.env.EXPO_PUBLIC_CLOUD_APP_ID ?? 'velora-local',
    /** The local twin of the cloud services; empty when the app talks to a real project. */
    localTwin: process.env.EXPO_PUBLIC_CLOUD_PROJECT ? '' : serverURL,
  },
  /** Google's sign-in page, and the client that the cloud project knows the app by. */
  google: {
    signInURL: process.env.EXPO_PUBLIC_GOOGLE_SIGN_IN_URL ?? `${serverURL}/google/auth`,
    clientId: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID ?? 'velora-local',
    /** Google answers phones by way of this page of the browser's app. */
    returnPage: process.env.EXPO_PUBLIC_GOOGLE_RETURN_URL ?? `${serverURL}/google-return.html`,
  },
  /** The app's own pages: blog, questions, privacy. */
  website: process.env.EXPO_PUBLIC_WEBSITE_URL ?? `${serverURL}/site`,
  legalPages: {
    privacy: process.env.EXPO_PUBLIC_PRIVACY_URL ?? `${serverURL}/site/privacy`,
    terms: process.env.EXPO_PUBLIC_TERMS_URL ?? `${serverURL}/site/terms`,
  },
  /** The e-mail address for urgent questions. */
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'hello@velora.example',
  /** Velora's accounts on social networks; an account without an address isn't shown. */
  channels: {
    tiktok: process.env.EXPO_PUBLIC_TIKTOK_URL ?? channelTwin('tiktok'),
    tiktokSpanish: process.env.EXPO_PUBLIC_TIKTOK_SPANISH_URL ?? channelTwin('tiktok-es'),
    instagram: process.env.EXPO_PUBLIC_INSTAGRAM_URL ?? channelTwin('instagram'),
    reddit: process.env.EXPO_PUBLIC_REDDIT_URL ?? channelTwin('reddit'),
    youtube: process.env.EXPO_PUBLIC_YOUTUBE_URL ?? channelTwin('youtube'),
    substack: process.env.EXPO_PUBLIC_SUBSTACK_URL ?? channelTwin('substack'),
  },
  /** Pages of these hosts, and of those below them, open outside the app. */
  externalHosts: ['instagram.com', 'l.instagram.com', 'facebook.com'],
  /** The page where people who don't have the app get it. */
  downloadPage,
  /** The app's page in the store of the phone; empty until it is there. */
  storeListing:
    (Platform.OS === 'ios' ? process.env.EXPO_PUBLIC_APP_STORE_URL : process.env.EXPO_PUBLIC_STORE_URL) ?? '',
  packageName: 'app.velora.skincare',
  /** The picture above the invitation to share the app: twice as wide as high, with room for a title at its foot. */
  invitationPicture: process.env.EXPO_PUBLIC_INVITATION_PICTURE_URL ?? `${serverURL}/share.svg`,
  /** What previews of share links show when the shared thing has no picture. */
  sharePictures: {
    banner: process.env.EXPO_PUBLIC_SHARE_BANNER_URL ?? 'https://velora.example/share-banner.png',
    board: process.env.EXPO_PUBLIC_SHARE_BOARD_URL ?? 'https://velora.example/share-board.png',
  },
  /** Pictures and the comparison that the home screen's slides show unless the configuration names others. */
  home: {
    landing: `${serverURL}/pictures/scenes/first-routine.svg`,
    /** The picture above the list of first steps. */
    firstSteps: `${serverURL}/pictures/scenes/bathroom.svg`,
    slides: {
      news: `${serverURL}/pictures/scenes/whats-new.svg`,
      breakout: `${serverURL}/pictures/scenes/acne.svg`,
      compare: `${serverURL}/pictures/scenes/labels.svg`,
      share: `${serverURL}/pictures/scenes/retinol.svg`,
    },
    comparison: process.env.EXPO_PUBLIC_HOME_COMPARISON ?? 'gentle-cleansers-under-15-3',
  },
  /** Examples for taking photos: of a product's two sides, of a face and of a whole shelf. */
  examplePhotos: {
    face: process.env.EXPO_PUBLIC_EXAMPLE_FACE_URL ?? `${serverURL}/examples/face.svg`,
    shelf: process.env.EXPO_PUBLIC_EXAMPLE_SHELF_URL ?? `${serverURL}/examples/shelf.svg`,
    front: process.env.EXPO_PUBLIC_EXAMPLE_FRONT_URL ?? `${serverURL}/examples/front.jpg`,
    ingredients: process.env.EXPO_PUBLIC_EXAMPLE_INGREDIENTS_URL ?? `${serverURL}/examples/ingredients.jpg`,
  },
  /** The pictures of the tours' slides: the slide's key and ".svg" follow. */
  tourPictures: process.env.EXPO_PUBLIC_TOUR_PICTURES_URL ?? `${serverURL}/pictures/tours`,
  /**
   * Pictures of the learning pages: the card of the sun-care explorer, what heads the two modules, and what stands for
   * a lesson without a picture, for questions with their answers and for a quiz.
   */
  learningPictures: {
    sunCare: process.env.EXPO_PUBLIC_SUN_CARE_PICTURE_URL ?? `${serverURL}/pictures/scenes/sunscreens.svg`,
    moduleOne: process.env.EXPO_PUBLIC_MODULE_ONE_PICTURE_URL ?? `${serverURL}/pictures/scenes/acne.svg`,
    moduleTwo: process.env.EXPO_PUBLIC_MODULE_TWO_PICTURE_URL ?? `${serverURL}/pictures/scenes/acids.svg`,
    lesson: process.env.EXPO_PUBLIC_LESSON_PICTURE_URL ?? `${serverURL}/pictures/scenes/lesson.svg`,
    questions: process.env.EXPO_PUBLIC_QUESTIONS_PICTURE_URL ?? `${serverURL}/pictures/scenes/labels.svg`,
    quiz: process.env.EXPO_PUBLIC_QUIZ_PICTURE_URL ?? `${serverURL}/pictures/scenes/quiz.svg`,
  },
  /** The table of actives that a lesson ends with, as a picture to enlarge. */
  activesSheet: {
    en: process.env.EXPO_PUBLIC_ACTIVES_URL ?? `${serverURL}/examples/actives-en.png`,
    es: process.env.EXPO_PUBLIC_ACTIVES_SPANISH_URL ?? `${serverURL}/examples/actives-es.png`,
    de: process.env.EXPO_PUBLIC_ACTIVES_GERMAN_URL ?? `${serverURL}/examples/actives-de.png`,
  },
  /** Pictures in a routine's reminder. They can't be SVG files, which notifications don't show. */
  reminderPictures: {
    am: process.env.EXPO_PUBLIC_MORNING_PICTURE_URL ?? `${serverURL}/reminders/morning.jpg`,
    pm: process.env.EXPO_PUBLIC_EVENING_PICTURE_URL ?? `${serverURL}/reminders/evening.jpg`,
  },
  /** The pictures of a newcomer's seven daily tips: "day1.jpg" and so on follow. Notifications don't show SVG files. */
  tipPictures: process.env.EXPO_PUBLIC_TIP_PICTURES_URL ?? `${serverURL}/tips`,
  /** The field of a push message's data in which its sender packs a whole notification, as text. */
  embeddedNotification: process.env.EXPO_PUBLIC_EMBEDDED_NOTIFICATION ?? 'notification',
  /** The distribution of the twelve languages that are not built in. */
  translations: {
    url: process.env.EXPO_PUBLIC_TRANSLATIONS_URL ?? `${serverURL}/translations`,
    distribution: process.env.EXPO_PUBLIC_TRANSLATIONS_HASH ?? 'velora0local0distribution00',
  },
  /** Reads the print on photos, in the protocol of the Google Vision API. */
  textRecognition: {
    url: process.env.EXPO_PUBLIC_TEXT_RECOGNITION_URL ?? `${serverURL}/vision`,
    key: process.env.EXPO_PUBLIC_TEXT_RECOGNITION_KEY ?? 'local-text-recognition-key',
  },
  weather: {
    url: process.env.EXPO_PUBLIC_WEATHER_URL ?? `${serverURL}/weather`,
    key: process.env.EXPO_PUBLIC_WEATHER_KEY ?? 'local-weather-key',
  },
  /** Names the town and country of a position in browsers, which can't do it themselves. */
  placeNames: process.env.EXPO_PUBLIC_PLACE_NAMES_URL ?? `${serverURL}/places`,
  /** The service for stock photos, which has a host for its search and one for its files. */
  stockPhotos: {
    url: process.env.EXPO_PUBLIC_STOCK_PHOTOS_URL ?? `${serverURL}/stock-photos`,
    pictures: process.env.EXPO_PUBLIC_STOCK_PICTURES_URL ?? `${serverURL}/stock-photos`,
    key: process.env.EXPO_PUBLIC_STOCK_PHOTOS_KEY ?? 'local-stock-photos-key',
  },
  /** A public site that knows the barcodes of products. */
  barcodeSite: process.env.EXPO_PUBLIC_BARCODE_SITE_URL ?? `${serverURL}/barcode-site`,
  /** The page that plays a video of courses, and the stills and files of lessons; the video's id follows. */
  videos: {
    player: process.env.EXPO_PUBLIC_VIDEO_PLAYER_URL ?? `${serverURL}/video/embed`,
    stills: process.env.EXPO_PUBLIC_VIDEO_STILLS_URL ?? `${serverURL}/video`,
    files: process.env.EXPO_PUBLIC_VIDEO_FILES_URL ?? `${serverURL}/video`,
    /** The video that plays in a lesson without one of its own. */
    first: process.env.EXPO_PUBLIC_FIRST_VIDEO ?? 'velora-1',
  },
  /** Answers questions about skincare, as a stream of events. */
  assistant: process.env.EXPO_PUBLIC_ASSISTANT_URL ?? `${serverURL}/assistant`,
  /** Tells a device its public address, as JSON {ip}. */
  publicIPLookup: process.env.EXPO_PUBLIC_IP_LOOKUP_URL ?? `${serverURL}/public-ip`,
  /** The service for usage events; without a measurement id none is sent. */
  analytics: {
    url: process.env.EXPO_PUBLIC_ANALYTICS_URL ?? 'https://www.google-analytics.com/mp/collect',
    measurementId: process.env.EXPO_PUBLIC_ANALYTICS_ID ?? '',
    secret: process.env.EXPO_PUBLIC_ANALYTICS_SECRET ?? '',
  },
  /** The service for error reports; without a key they stay on the console. */
  crashReports: {
    url: process.env.EXPO_PUBLIC_CRASH_REPORTS_URL ?? 'https://notify.bugsnag.com',
    key: process.env.EXPO_PUBLIC_CRASH_REPORTS_KEY ?? '',
  },
} as const;

export const isDevelopmentBuild = process.env.NODE_ENV !== 'production';
