export const autoPlayKey = 'settings.autoPlayRoutine';
export const mirrorModeKey = 'settings.mirrorMode';
