/** A phone runs the app once. */
export const inOneWindow = <Result>(_queue: string, run: () => Promise<Result>): Promise<Result> => run();
