import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { userDetails } from '@/account/userDetails';
import { ActionSheet } from '@/design-system/dialogs/ActionSheet';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Image } from '@/design-system/kit/Image';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { useScreenMetrics } from '@/platform/device/screen';
import { useOpenCameraCropper, useUploadCropper } from '@/photos/userPhotos';

/** The user's picture; pressed, it offers the ways to another one. */
export function ProfileAvatar() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const photo = userDetails((user) => user.user_photo_url);
  const setPhoto = userDetails((user) => user.setPhoto);
  const takePhoto = useOpenCameraCropper();
  const choosePhoto = useUploadCropper();
  const ways = useDisclose();
  const size = useScreenMetrics().w(25);
  return (
    <>
      <TouchableOpacity
        aria-label={t('controls.yourPhoto')}
        aria-haspopup="dialog"
        br="br100"
        shadow="sh20"
        onPress={ways.onOpen}
        style={{ width: size, height: size, borderWidth: 3, borderColor: 'rgba(255, 255, 255, 0.6)' }}
      >
        <View flex hidden br="br100" bg="$backgroundDefaultLight">
          {photo ? <CacheImage source={photo} style={{ flex: 1 }} /> : <Image flex picture="logo" />}
        </View>
      </TouchableOpacity>
      <ActionSheet
        isOpen={ways.isOpen}
        onClose={ways.onClose}
        title={t('select')}
        actions={[
          {
            label: t('globalModals.navToProfile'),
            icon: 'arrow_up',
            onPress: () => navigate('ProfileStack', { screen: 'FaceScannerResults' }),
          },
          {
            label: t('globalModals.takePhoto'),
            icon: 'camera',
            onPress: () => void takePhoto().then(setPhoto),
          },
          {
            label: t('globalModals.uploadPhoto'),
            icon: 'upload',
            onPress: () => void choosePhoto().then(setPhoto),
          },
          { label: t('cancel'), icon: 'close' },
        ]}
      />
    </>
  );
}
