import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { GradientView } from '@/design-system/backgrounds/GradientView';
import { IconButtonOverlay } from '@/design-system/kit/IconButtonOverlay';
import { LoadingVelora } from '@/design-system/loading/LoadingVelora';
import { useInsets } from '@/design-system/kit/useInsets';
import { PageSwiper } from '@/design-system/pager/PageSwiper';
import { whenIdle } from '@/platform/app-state/whenIdle';
import { loadCloudAuth } from '@/platform/cloud/auth';

import type { AuthStackParams } from '@/routing/routes';
import { FinalSlide } from './FinalSlide';
import { SlideOne, type Slide } from './SlideOne';

const slides: Slide[] = [
  { key: 'slide_One', picture: 'onboarding_1', buttonText: 'continue' },
  { key: 'slide_Two', picture: 'onboarding_2', buttonText: 'continue' },
  { key: 'slide_Three', picture: 'onboarding_3', buttonText: 'registration.start' },
];

const lastPage = slides.length;
const pages = [...slides.map((slide) => ({ key: slide.key, slide })), { key: 'final', slide: undefined }];

export function WelcomeScreen({ navigation }: NativeStackScreenProps<AuthStackParams, 'Welcome'>) {
  const t = useTranslate();
  const { top } = useInsets();
  const [page, setPage] = useState(0);
  const [isBusy, setBusy] = useState(false);

  // Preloads the auth library, so that the first press doesn't wait for it.
  useEffect(() => whenIdle(() => void loadCloudAuth().catch(() => {})), []);

  return (
    <GradientView gradient="violets" extraStyle={{ paddingTop: top }}>
      <PageSwiper
        routes={pages}
        index={page}
        handleIndexChange={setPage}
        barType="pills"
        lazy={false}
        renderScene={({ route }) =>
          route.slide ? (
            <SlideOne slide={route.slide} onContinue={() => setPage(slides.indexOf(route.slide) + 1)} />
          ) : (
            <FinalSlide
              onSignIn={() => navigation.navigate('Login')}
              onRegister={() => navigation.navigate('Register')}
              setBusy={setBusy}
            />
          )
        }
      />
      {page < lastPage && (
        <IconButtonOverlay
          iconName="next"
          size={30}
          aria-label={t('controls.skipIntroduction')}
          extraStyle={{ position: 'absolute', top: top + 7.5, right: 12 }}
          onPressFn={() => setPage(lastPage)}
        />
      )}
      {isBusy && <LoadingVelora />}
    </GradientView>
  );
}
