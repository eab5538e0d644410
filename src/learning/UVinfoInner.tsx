import { useTranslate } from '@/language/useTranslate';
import { ProConPair } from '@/design-system/cards/ProConPair';
import { Badge } from '@/design-system/kit/Badge';
import { Card } from '@/design-system/kit/Card';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { translateNote } from '@/product-knowledge/words';

import { suitabilities, type UVFilterInfo } from './uvFilterInfo';

const pieces = (text: string | null | undefined) => (text ?? '').split(', ').filter(Boolean);

/** The facts about a UV filter: its protection, whom it suits, and its pros and cons. */
export function UVinfoInner({ data }: { data: UVFilterInfo }) {
  const t = useTranslate();
  const { name, synonym, physical_or_chemical: type, comment } = data;
  const rays = [
    ['UVA', data.uva || data.uva_protection],
    ['UVB', data.uvb || data.uvb_protection],
  ] as const;
  const questions = (Object.keys(suitabilities) as (keyof typeof suitabilities)[]).filter(
    (field) => field in data,
  );
  const pros = pieces(data.pros);
  const cons = pieces(data.cons);
  return (
    <Card gap="md">
      <View row centerV gap="sm">
        <Text flex type="text65M" heading={3} color={type === 'mineral' ? '$textSuccess' : '$textPrimary'}>
          {type ? t(type) : name}
        </Text>
        {rays.map(([ray, isStopped]) => (
          <Badge
            key={ray}
            size={26}
            label={ray}
            {...(isStopped
              ? { bg: '$backgroundSuccessHeavy' }
              : { bg: '$backgroundNeutralMedium', color: '$textNeutralHeavy' })}
          />
        ))}
      </View>
      <Text type="text90R" color="$textNeutral">
        {[name, synonym].filter(Boolean).join(' · ')}
      </Text>
      {!!comment && <Text type="text80R">{comment}</Text>}
      {questions.map((field) => (
        <ProConPair key={field} isAnswer pro={!data[field]} text={t(suitabilities[field])} />
      ))}
      {pros.length + cons.length > 0 && <View bg="$outlineDefault" style={{ height: 1 }} />}
      {pros.map((text) => (
        <ProConPair key={text} isAnswer pro text={translateNote(text, t)} />
      ))}
      {cons.map((text) => (
        <ProConPair key={text} isAnswer text={translateNote(text, t)} />
      ))}
    </Card>
  );
}
