import { useEffect } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { CacheImage } from '@/design-system/pictures/CacheImage';
import { SimpleModalNoScrollNoHeaderAdjustable } from '@/design-system/dialogs/SimpleModalNoScrollNoHeaderAdjustable';
import { Button } from '@/design-system/kit/Button';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import type { BrandDetails } from '@/product-knowledge/catalogueProduct';
import { flagOf } from '@/product-knowledge/shopping/countries';
import { useCountryName } from '@/product-search/queries';
import { useOpenBrand } from '@/product-search/brands/useOpenBrand';
import { simpleClick } from '@/server-access/reporting/clicks';

interface BrandCheatsheetProps {
  isOpen: boolean;
  onClose: () => void;
  brandDetails: BrandDetails;
}

const crueltyFree = { yes: 'slide1.y', no: 'slide1.n', unknown: 'slide1.u' } as const;

/** A dialog with the main facts about a brand, such as its country and producer. */
export function BrandCheatsheet({ isOpen, onClose, brandDetails }: BrandCheatsheetProps) {
  const t = useTranslate();
  const openBrand = useOpenBrand();
  useEffect(() => {
    if (isOpen) simpleClick('brandCheatsheet');
  }, [isOpen]);

  const openStory = () => {
    onClose();
    simpleClick(`brandCheatsheet_${brandDetails.brand}`);
    openBrand(brandDetails);
  };

  const { brand, logo_link, country, country_code, producer, cruelty_free } = brandDetails;
  const certificates = brandDetails.cruelty_free_certificates;
  const countryName = useCountryName(country_code);
  return (
    <SimpleModalNoScrollNoHeaderAdjustable
      isOpen={isOpen}
      onClose={onClose}
      label={t('slide1.brandCheatsheet')}
    >
      <View paddingH="pagePad" gap="lg">
        <Text type="text80L" heading={2}>
          {t('slide1.brandCheatsheet')}
        </Text>
        {logo_link ? (
          <View bg="white" br="br100" padding="xs" shadow="sh20" style={{ alignSelf: 'flex-start' }}>
            <CacheImage
              source={logo_link}
              contentFit="contain"
              style={{ width: 80, height: 80, borderRadius: 40 }}
            />
          </View>
        ) : (
          <Text type="text60M" color="$textPrimary">
            {brand}
          </Text>
        )}
        <Answer question={t('slide1.bn')} answer={brand} />
        {country_code && (
          <Answer
            question={t('slide1.coo')}
            answer={`${countryName ?? country ?? ''}  ${flagOf(country_code)}`.trim()}
          />
        )}
        {producer && <Answer question={t('slide1.pc')} answer={producer} />}
        {cruelty_free && (
          <Answer question={t('slide1.isCF')} answer={t(crueltyFree[cruelty_free] ?? crueltyFree.unknown)} />
        )}
        {certificates && <Answer question={t('slide1.cfc')} answer={certificates.join(', ')} />}
        {brandDetails.verified && (
          <Button
            size="small"
            icon="arrow_up"
            iconRight
            label={t('brandProfiles.brandStory')}
            onPress={openStory}
            style={{ alignSelf: 'flex-start' }}
          />
        )}
      </View>
    </SimpleModalNoScrollNoHeaderAdjustable>
  );
}

const Answer = ({ question, answer }: { question: string; answer?: string | null }) => (
  <View>
    <Text type="text80L" italic color="$textNeutral">
      {question}
    </Text>
    <Text type="text80M">{answer}</Text>
  </View>
);
