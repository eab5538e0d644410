/** No lock is needed: a phone runs the app only once. */
export const inOneWindow = <Result>(_queue: string, run: () => Promise<Result>): Promise<Result> => run();
