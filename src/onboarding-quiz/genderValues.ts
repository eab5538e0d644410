/** In the order of their labels; "empty" is the answer of those who would rather not say. */
export const genderValues = ['female', 'male', 'empty'] as const;
