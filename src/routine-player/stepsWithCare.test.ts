import en from '@/ui-texts/en.json';

import type { TemplateStep } from './routineTemplate';
import { stepsWithCare } from './stepsWithCare';

const nobody = { isPregnant: false, isTeenager: false, isBelow15: false };
const serum = (title: string, ...ingredient_filter: string[]): TemplateStep => ({
  step: 'serum',
  title,
  label: title,
  filter: { sub_group: ['serum', 'peeling exfoliator'], ingredient_filter },
});
const retinol = serum('Retinol serum', 'Retinal/Retinol', 'Vitamin A/Retinol Derivatives', 'Bakuchiol');
const vitaminC = serum('Vitamin C serum', 'Vitamin C');
const salicylic = serum('BHA serum', 'BHA');
const plantBased = serum('Serum with plant-based BHA', 'Plant_based_BHA', 'BHA');

test.each<[who: string, care: object, steps: TemplateStep[], titles: string[]]>([
  ['an adult', {}, [retinol, salicylic], ['Retinol serum', 'BHA serum']],
  ['a pregnant woman', { isPregnant: true }, [retinol], ['Vitamin C serum']],
  ['a pregnant woman', { isPregnant: true }, [vitaminC, retinol], ['Vitamin C serum', 'Niacinamide serum']],
  ['a pregnant woman', { isPregnant: true }, [salicylic], ['Niacinamide serum']],
  ['a pregnant woman', { isPregnant: true }, [plantBased], ['Serum with plant-based BHA']],
  ['somebody of 17', { isTeenager: true }, [retinol, salicylic], ['Niacinamide serum', 'BHA serum']],
  ['a child', { isTeenager: true, isBelow15: true }, [salicylic], ['Niacinamide serum']],
])('%s (%j) is offered steps to use', (_, care, steps, titles) => {
  const offered = stepsWithCare(steps, { ...nobody, ...care });
  expect(offered.map(({ title }) => title)).toEqual(titles);
  for (const { title, filter } of offered) {
    expect(en.routineTemplate.labels).toHaveProperty([title]);
    expect(filter.ingredient_filter).not.toHaveLength(0);
  }
});
