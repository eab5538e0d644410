import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';

import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { PhotoCarousel } from '@/design-system/zoom/PhotoCarousel';
import { addressOf } from '@/design-system/zoom/PreviewPhotos';
import { cacheFile } from '@/platform/files/cacheFile';
import { missingLink } from '@/platform/pictures/missingLink';

import type { DetailsRoutes } from '../routes';

type PreviewPhotosScreenProps = NativeStackScreenProps<DetailsRoutes['ExploreStack'], 'PreviewPhotosScreen'>;

/** A product's photos, enlarged. They are kept on the device for later views without a connection. */
export function PreviewPhotosScreen({ route }: PreviewPhotosScreenProps) {
  const links = route.params.photos.map(addressOf);
  const files = useQuery({
    queryKey: ['photoFiles', links],
    queryFn: () => Promise.all(links.map(async (link) => (await cacheFile(link)) ?? missingLink)),
    networkMode: 'always',
    gcTime: 0,
  });
  return (
    <Page isFixed>
      <Loaded query={files} size="screen">
        {(photos) => <PhotoCarousel photos={photos} />}
      </Loaded>
    </Page>
  );
}
