import { emptyTrackingProps } from '@/routine-core/store/routineProduct';

import {
  createUserFilters,
  extra_concern_filter,
  getStepName,
  readTemplate,
  reconstructScheduleFromRoutineTemplate,
  templateCollections,
} from './routineTemplate';

describe('a template from outside', () => {
  it('loses the steps that nobody could name, and keeps one that the app does not know', () => {
    const steps = [
      null,
      'serum',
      { filter: {} },
      { step: 'tapping', title: 'Tapping' },
      { step: 'serum', filter: [] },
    ];
    const template = readTemplate({ id: 7, concerns: 'acne', product_filter: steps })!;
    expect(template.concerns).toEqual([]);
    expect(template.product_filter.map(({ title, filter }) => [title, filter])).toEqual([
      ['Tapping', {}],
      ['serum', {}],
    ]);
    expect(readTemplate({ id: 7 })!.product_filter).toEqual([]);
    expect(readTemplate([])).toBeUndefined();
  });

  it('has a name for each step, also where the server forgot to tell two apart', () => {
    const serums = ['Calming Serum', 'PHA Serum', 'PHA Serum'].map((title) => ({ step: 'serum', title }));
    const names = readTemplate({ id: 7, product_filter: serums })!.product_filter.map(getStepName);
    expect(names).toEqual(['serum', 'PHA Serum', 'PHA Serum 2']);
  });
});

it('is about the weightiest concern of each dimension that it is for', () => {
  const template = readTemplate({
    id: 1,
    dimension_sensitivity: false,
    dimension_acne_proneness: true,
    dimension_tone: true,
    dimension_texture: true,
  });
  const concerns = ['concern_blackheads', 'concern_redness', 'concern_dullness', 'concern_mild_acne'];
  expect(extra_concern_filter(template, concerns)).toEqual(['concern_mild_acne', 'concern_dullness']);
  expect(extra_concern_filter(template, [])).toEqual([]);
  expect(extra_concern_filter(undefined, concerns)).toEqual([]);
});

describe('the schedule of a step', () => {
  const filter = { sub_group: ['serum'] };
  it.each([
    ['cleanser', filter, 'cleansing', 'cleanser'],
    ['serum', filter, 'treatment', 'serum'],
    ['moisturizer', { sub_group: ['day cream spf', 'sun protection'] }, 'protection', 'sunscreen'],
    ['tapping', filter, null, null],
  ])('%s', (step, searched, routineStep, subStep) => {
    // The `step` of a template's schedule gives way to the step that the template names itself.
    const schedule = { freq: 'week_day' as const, weekDays: ['tue'], pm: true, step: 'other' };
    const planned = reconstructScheduleFromRoutineTemplate({ step, title: step, filter: searched, schedule });
    expect(planned).toMatchObject({ step: routineStep, sub_step: subStep, evaluation_step: step });
    expect(planned).toMatchObject({ freq: 'week_day', weekDays: ['tue'], am: false, pm: true, offset: 0 });
    expect(planned.tracking_props).toEqual(emptyTrackingProps);
  });
});

describe('the collections', () => {
  const asked = (person: Parameters<typeof templateCollections>[0]) =>
    templateCollections(person).map(({ key, filters }) => [
      key,
      filters.skin_type,
      Object.entries(filters).flatMap(([flag, value]) => (value === true ? [flag.slice(10)] : [])),
    ]);

  it('offer sensitive skin nothing that irritates it, and count pores as acne in its own', () => {
    const person = { skinType: 'oily', skinConcerns: ['concern_redness', 'concern_pores'] } as const;
    expect(asked(person)).toEqual([
      ['user', 'oily', ['sensitivity', 'acne_proneness', 'texture']],
      ['acne', 'oily', ['sensitivity', 'acne_proneness']],
      ['elasticity', 'oily', ['sensitivity', 'elasticity']],
      ['tone', 'oily', ['sensitivity', 'tone']],
      ['texture', 'oily', ['sensitivity', 'texture']],
      ['sensitivity', 'oily', ['sensitivity']],
    ]);
  });

  it('are those for normal skin while nothing is known', () => {
    expect(asked({})[0]).toEqual(['user', 'normal', []]);
    expect(Object.values(createUserFilters({}))).toEqual(Array(5).fill(undefined));
  });
});
