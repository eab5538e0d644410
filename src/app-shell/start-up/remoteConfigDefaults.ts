import { settings } from '@/platform/settings/settings';

interface HomeSlide {
  img: string;
  /** Whether `title` and `subtitle` are text keys. */
  use_t: boolean;
  title: string;
  subtitle: string;
  color?: string;
  resizeMode?: 'cover';
  navigation: { stack: string; screen: string; params?: object; clickTag: string };
}

const { landing, slides, comparison } = settings.home;

const home_carousel: HomeSlide[] = [
  {
    img: slides.news,
    use_t: false,
    title: 'New version',
    subtitle: "Check out what's new in the app 🤩",
    color: 'lightBlue',
    navigation: {
      stack: 'ContentStack',
      screen: 'ContentStory',
      params: { postId: 469 },
      clickTag: 'homeSlides_new',
    },
  },
  {
    img: slides.breakout,
    use_t: true,
    title: 'listEval.pimpleAlert.title',
    subtitle: 'listEval.pimpleAlert.subtitle',
    color: 'red_darker',
    navigation: {
      stack: 'ProductListsStack',
      screen: 'ProductListEvaluation',
      params: {},
      clickTag: 'listEvaluation_breakoutAlert',
    },
  },
  {
    img: slides.compare,
    use_t: true,
    title: 'simpleSlides.compare.title',
    subtitle: 'simpleSlides.compare.subtitle',
    color: 'yellow',
    navigation: {
      stack: 'ExploreStack',
      screen: 'Compare',
      params: { slug: comparison },
      clickTag: 'homeSlides_compare',
    },
  },
  {
    img: slides.share,
    use_t: true,
    title: 'shareApp.title',
    subtitle: 'shareApp.subtitle',
    resizeMode: 'cover',
    navigation: { stack: 'ProfileStack', screen: 'ShareApp', clickTag: 'home_share' },
  },
];

/** The remote configuration until the service has answered. */
export const remoteConfigDefaults = {
  initialMode: 'barcode',
  faceScannerLimit: 3,
  faceScanner: false,
  featured_brand: '',
  travelKitPriceTier: 'higher',
  quickActionProductButton: 'compare',
  kelvra_landing: landing,
  home_carousel: JSON.stringify(home_carousel),
};
