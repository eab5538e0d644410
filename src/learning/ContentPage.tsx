import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { Section } from '@/design-system/page/Section';
import { SwirlSeparator } from '@/design-system/page/SwirlSeparator';
import { Chip } from '@/design-system/kit/Chip';
import { settings } from '@/platform/settings/settings';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import { simpleClick } from '@/server-access/reporting/clicks';

import { CardRow, CardRowSkeleton } from './parts/CardRow';
import { ContentCardVerticalImage, PictureCard } from './parts/PostCard';
import { ProgramPreview } from './parts/ProgramPreview';
import { useGetContentCategories, useSummerContent, useTopContent } from './postQueries';
import { useOpenPost } from './useOpenPost';
import { words } from './words';

/** The learning page: programs, popular posts, categories and summer tips. */
export function ContentPage() {
  const t = useTranslate();
  const swirl = <SwirlSeparator height={50} />;
  return (
    <>
      <Section title={t('explorePage.programs')} subtitle={t('explorePage.program_description')}>
        <ProgramPreview />
      </Section>
      {swirl}
      <Section title={t('homepage.topContent')}>
        <TopContent />
      </Section>
      {swirl}
      <Section title={t('shortcuts.categories')}>
        <ContentPageCategories />
      </Section>
      {swirl}
      <Section title={t('homepage.summerContent')}>
        <SummerEssentials />
      </Section>
    </>
  );
}

function TopContent() {
  const openPost = useOpenPost();
  return (
    <Loaded query={useTopContent()} skeleton={<CardRowSkeleton />}>
      {(posts) => (
        <CardRow>
          {posts.map((post) => (
            <ContentCardVerticalImage key={post.id} item={post} row="topContent" navToStory={openPost} />
          ))}
        </CardRow>
      )}
    </Loaded>
  );
}

/** Until the categories have loaded, a button opens all posts. */
function ContentPageCategories() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const { data: groups = [] } = useGetContentCategories();
  return (
    <CardRow>
      <Chip
        label={`📘 ${t('homepage.allPosts')}`}
        onPress={() => navigate('ContentStack', { screen: 'SearchboxContent' })}
      />
      {groups.map(({ key, categories }) => (
        <Chip
          key={key}
          label={[emojiMapper[key]?.emoji, t(key)].filter(Boolean).join(' ')}
          onPress={() =>
            navigate('ContentStack', {
              screen: 'ContentList',
              params: { categories, title: t(key), showFilter: true },
            })
          }
        />
      ))}
      <Chip
        label={`🧠 ${t(words.quizzes)}`}
        onPress={() => navigate('ContentStack', { screen: 'QuizList' })}
      />
      <Chip
        label={`⚖️ ${t('homepage.recentCompare')}`}
        onPress={() => navigate('ExploreStack', { screen: 'CompareSlide' })}
      />
      <Chip
        label={`⭐ ${t('navbar.recentReview')}`}
        onPress={() => navigate('ExploreStack', { screen: 'ReviewsSlide' })}
      />
    </CardRow>
  );
}

/** The sunscreen explorer is part of the app, so its card is shown without a server. */
function SummerEssentials() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const openPost = useOpenPost();
  const { data: posts = [] } = useSummerContent();
  return (
    <CardRow>
      <PictureCard
        id="summerContent_25100"
        title={t('spfInteractive.title')}
        preview={t('spfInteractive.preview')}
        picture={settings.learningPictures.sunCare}
        onPress={() => {
          simpleClick('content_spfInteractive');
          navigate('ContentStack', { screen: 'SuncareFilters' });
        }}
      />
      {posts.map((post) => (
        <ContentCardVerticalImage key={post.id} item={post} row="summerContent" navToStory={openPost} />
      ))}
    </CardRow>
  );
}
