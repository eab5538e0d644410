export const clipboard = {
  read: (): Promise<string> => navigator.clipboard.readText(),
  write: (text: string): Promise<void> => navigator.clipboard.writeText(text),
};
