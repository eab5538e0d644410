import type { ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useUserLifestyleChoices } from '@/account/userHooks';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { UVinfoInner } from '@/learning/UVinfoInner';
import type { IngredientInfo } from '@/server-access/endpoints/products';

import {
  explainedFunctions,
  type IngredientSection,
  ingredientSections,
  ingredientWarnings,
  sectionText,
  translateSentences,
  withSnakeCaseKeys,
} from '../../ingredientDetails';
import { specialIngredientsIcons } from '../../specialIngredientsIcons';
import { WarningBox } from '../warnings/WarningBox';

/** The facts about an ingredient: description, functions, and warnings for this user. */
export function IngredientFacts({ info }: { info: IngredientInfo }) {
  const t = useTranslate();
  const choices = useUserLifestyleChoices();
  const { ingredient_class, uv_info, special_function } = info;
  const nameOf = (property: string) =>
    t(`tooltipShort.${property}`, { defaultValue: property.replaceAll('_', ' ') });
  const notes = (['halal', 'vegan'] as const).flatMap((kind) => {
    const note = choices?.includes(`tag_${kind}`) && info[kind]?.Description;
    return note ? [{ kind, note }] : [];
  });
  const sections = ingredientSections(info);
  return (
    <>
      {!!ingredient_class && (
        <View br="br40" padding="lg" bg="$overlayCard">
          <Text type="text70M" italic center>
            {nameOf(ingredient_class)}
          </Text>
        </View>
      )}
      {ingredientWarnings(info, choices).map((warning) => (
        <WarningBox key={warning} tVal={warning} />
      ))}
      {uv_info && <UVinfoInner data={withSnakeCaseKeys(uv_info)} />}
      {!!special_function?.length && (
        <View gap="md">
          <SectionHeading text={t('bottomShelf.special_function')} />
          <View row wrap gap="md">
            {special_function.map((property) => {
              const icon = specialIngredientsIcons.get(property);
              return (
                <View
                  key={property}
                  row
                  centerV
                  gap="sm"
                  br="br100"
                  paddingH="lg"
                  bg="$overlayCard"
                  style={{ minHeight: 36 }}
                >
                  {icon && <Icon size={22} {...icon} />}
                  <Text type="text80R" shrink>
                    {nameOf(property)}
                  </Text>
                </View>
              );
            })}
          </View>
        </View>
      )}
      {notes.length + sections.length > 0 && (
        <Card gap="lg">
          {notes.map(({ kind, note }) => (
            <Section key={kind} heading={kind === 'vegan' ? t('bottomShelf.VeganAlert') : kind}>
              <Text type="text80R">{translateSentences(note, t)}</Text>
            </Section>
          ))}
          {sections.map((section) => (
            <Section key={section.heading} heading={t(`bottomShelf.${section.heading}`)}>
              <SectionBody section={section} />
            </Section>
          ))}
        </Card>
      )}
    </>
  );
}

const SectionHeading = ({ text }: { text: string }) => (
  <Text type="text65M" color="$textPrimary" heading={3} capitalize>
    {text}
  </Text>
);

const Section = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <View gap="xs">
    <SectionHeading text={heading} />
    {children}
  </View>
);

function SectionBody({ section }: { section: IngredientSection }) {
  const t = useTranslate();
  if (section.heading !== 'function' || typeof section.body !== 'string') {
    return <Text type="text80R">{sectionText(section, t)}</Text>;
  }
  return explainedFunctions(section.body, t).map(({ name, explanation }) => (
    <Text key={name} type="text80R">
      <Text type="text80M" color="$textPrimary">
        {name}:{' '}
      </Text>
      {explanation}
    </Text>
  ));
}
