/** The stored values, in the order of their labels; "empty" means that the user would rather not say. */
export const genderValues = ['female', 'male', 'empty'] as const;
