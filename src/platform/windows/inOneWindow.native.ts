/** A phone runs the app once. */
export const inOneWindow = <Result>(_thing: string, run: () => Promise<Result>): Promise<Result> => run();
