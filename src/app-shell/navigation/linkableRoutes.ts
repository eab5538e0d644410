/** How a parameter stands in an address. Both directions answer undefined for what doesn't fit. */
export interface AddressParam {
  read(text: string): unknown;
  write(value: unknown): string | undefined;
}

const text: AddressParam = {
  read: (value) => (value.length <= 200 ? value : undefined),
  write: (value) => (typeof value === 'string' && value !== '' && value.length <= 200 ? value : undefined),
};

const id: AddressParam = {
  read: (value) => (/^[1-9]\d{0,14}$/.test(value) ? Number(value) : undefined),
  write: (value) => (Number.isSafeInteger(value) && Number(value) > 0 ? String(value) : undefined),
};

const index: AddressParam = {
  read: (value) => (/^\d{1,2}$/.test(value) ? Number(value) : undefined),
  write: (value) => (Number.isInteger(value) ? String(value) : undefined),
};

const flag: AddressParam = {
  read: (value) => (value === 'true' ? true : value === 'false' ? false : undefined),
  write: (value) => (typeof value === 'boolean' ? String(value) : undefined),
};

/** A record that a list already had; the address keeps its id and the screen loads the rest. */
const record: AddressParam = {
  read: (value) => {
    const known = id.read(value);
    return known === undefined ? undefined : { id: known };
  },
  write: (value) => id.write((value as { id?: unknown } | undefined)?.id),
};

const longestJson = 3000;

/** A small record or list. Its screen checks what came in, as it does with any parameter. */
const json: AddressParam = {
  read: (value) => {
    if (value.length > longestJson) return undefined;
    try {
      return (JSON.parse(value) as unknown) ?? undefined;
    } catch {
      return undefined;
    }
  },
  write: (value) => {
    const written = value == null ? undefined : JSON.stringify(value);
    return written && written.length <= longestJson ? written : undefined;
  },
};

export interface LinkableRoute {
  params?: Record<string, AddressParam>;
  /** Without these the screen has nothing to show: the link is refused. */
  required?: string[];
  screens?: Record<string, LinkableRoute>;
}

const plain: LinkableRoute = {};

/** Everything that decides which products a search or a collection shows: reloaded, it shows the same. */
const searchbar: LinkableRoute = {
  params: {
    query: text,
    filters: json,
    disable: json,
    sortBy: json,
    fromSearchbar: flag,
    addPopularBrands: flag,
    brandFilter: text,
  },
};

/** In front of the app: a form is still there when its page is loaded anew. */
export const signInRoutes: Record<string, LinkableRoute> = {
  Welcome: plain,
  Login: plain,
  Register: plain,
  ForgotPassword: plain,
};

/**
 * The routes that a link or a reloaded page may open, by the names of nested routes. Screens that live from a
 * record handed over in memory are missing, and so is the web page screen: no link opens a foreign page inside
 * the app.
 */
export const linkableRoutes: Record<string, LinkableRoute> = {
  ...signInRoutes,
  HomeStack: {
    screens: {
      HomeScreen: { screens: { HomeTab: plain, Routines: plain, ExploreTab: plain, ProfileTab: plain } },
      BrandSearch: plain,
      SearchbarCollection: searchbar,
      OnboardingShelfScreen: plain,
      Searchbar: searchbar,
      WalkthroughAllFeatures: { params: { activeKey: text } },
      RoutineTemplatesList: plain,
      BulkProductAnalyzer: plain,
      PersonalizeScreen: plain,
      NoteScreen: { params: { noteId: id } },
      MoodSelectScreen: plain,
      SkinRatingSelectScreen: plain,
      FAQScreen: plain,
    },
  },
  OnboardingStack: {
    screens: {
      Onboarding: plain,
      OnboardingQuestions: plain,
      OnboardingNextSteps: { params: { from_home: flag, isLast: flag, from_settings: flag } },
    },
  },
  ContentStack: {
    screens: {
      SearchboxContent: plain,
      ContentStory: { params: { postId: id }, required: ['postId'] },
      SuncareFilters: plain,
      ContentQuiz: { params: { quizId: id, id } },
      QuizList: plain,
    },
  },
  ExploreStack: {
    screens: {
      ExplorePage: { params: { initialIndex: index } },
      UniversalScanner: plain,
      RetakeTest: plain,
      ProductDetails: { params: { item: record, mode: text }, required: ['item'] },
      Compare: { params: { slug: text, id, dynamicLink: flag } },
      CompareSlide: plain,
      ReviewsSlide: plain,
      IngredientAnalyzer: plain,
      AddProductToDB: { params: { ean: text } },
      ProductScanHelp: plain,
      ReviewsScreen: { params: { product_id: id }, required: ['product_id'] },
      AffiliateScreen: { params: { product_id: id }, required: ['product_id'] },
    },
  },
  ProgramsStack: {
    screens: {
      ProgramsScreen: plain,
      TrackerDashboard: plain,
      PhotoDiary: plain,
      ProgramInProgress: { params: { session: index } },
      SimpleProgramPage: { params: { index, title: text } },
    },
  },
  RoutinesStack: {
    screens: {
      TodayScreen: plain,
      NewRoutine: plain,
      RoutineBuilderStack: plain,
      TrackerCounter: plain,
      CalendarTrackerScreen: plain,
      RoutineSchedulePreview: plain,
      RoutineSettings: plain,
      PhotosHistory: plain,
    },
  },
  ProductListsStack: {
    screens: {
      List: { params: { listName: text, id } },
      AllLists: plain,
      SearchProductList: plain,
      Compared: plain,
      Scans: plain,
      StoreModeSavedLogs: plain,
      SubmittedProducts: plain,
      ProductSearchHistory: plain,
      ProductListEvaluation: { params: { listName: text } },
    },
  },
  ProfileStack: {
    screens: {
      Profile: plain,
      RetakeTest: plain,
      Settings: plain,
      Chat: plain,
      NewMessage: { params: { subject: text } },
      NotificationSettings: plain,
      FeedbackCard: plain,
      FaceScanner: plain,
      ShareApp: plain,
      FaceScannerInstructions: plain,
      FaceScannerHistory: plain,
      MissionVelora: plain,
      LifestyleChoicesScreen: plain,
      SettingsScreen: { params: { eKey: text }, required: ['eKey'] },
      SkinConcernsScreen: plain,
      PartialQuiz: plain,
      IngredientSelection: { params: { eKey: text }, required: ['eKey'] },
    },
  },
  ChatInterface: plain,
};
