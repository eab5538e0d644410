test('what a closed window has left goes after a week', async () => {
  const day = 24 * 60 * 60 * 1000;
  const leave = (name: string, days: number) =>
    localStorage.setItem(
      `velora\\window/closed/${name}`,
      JSON.stringify({ value: 1, at: Date.now() - days * day }),
    );
  leave('old', 8);
  leave('new', 6);
  await import('./windowEntries');
  expect(Object.keys(localStorage)).toEqual(['velora\\window/closed/new']);
});
