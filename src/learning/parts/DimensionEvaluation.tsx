import { useTranslate } from '@/language/useTranslate';
import type { IconChoice } from '@/design-system/kit/useIconPath';

import { words } from '../programWords';
import type { CalibrationResults } from '../trackerHistories';
import { EvaluationRow, Missing, Wrapper } from './EvaluationSection';

const icons: Readonly<Record<string, IconChoice>> = {
  acne_count: { group: 'icons.properties', name: 'pores' },
  acne_severity: { group: 'icons.properties', name: 'blemishes' },
  discomfort: 'bolt',
  oil_production: { group: 'icons.properties', name: 'oily_skin_worsened' },
  redness: 'temperature',
  skin_hydration: 'drop',
  skin_texture: { group: 'icons.properties', name: 'texture' },
};

const changes = {
  improved: { text: words.calibration.improved, color: 'green30' },
  worsened: { text: words.calibration.worsened, color: 'red30' },
  unchanged: { text: words.calibration.unchanged, color: 'grey30' },
} as const;

interface DimensionEvaluationProps {
  dimensions: NonNullable<CalibrationResults['weekly_summary']>;
  evalText?: string;
}

/** How the user's skin has changed, for each dimension. */
export function DimensionEvaluation({ dimensions, evalText }: DimensionEvaluationProps) {
  const t = useTranslate();
  return (
    <Wrapper title={t(words.calibration.skin)} text={evalText}>
      {dimensions.map(({ key, status }) => {
        const { text, color } = changes[status as keyof typeof changes] ?? changes.unchanged;
        return (
          <EvaluationRow
            key={key}
            icon={icons[key] ?? 'chart'}
            label={t(`programs.tracker.dimensions.${key}`)}
            value={t(text)}
            color={color}
          />
        );
      })}
      {dimensions.length === 0 && <Missing>{t(words.calibration.noSkin)}</Missing>}
    </Wrapper>
  );
}
