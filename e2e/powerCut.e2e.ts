import assert from 'node:assert/strict';

import { journey } from './support/journey';

const documents = 'projects/velora-local/databases/(default)/documents';

/** Any settings give the server a process of its own, which can be killed. */
journey.use({ serverSettings: {} });

journey('what the cloud answered for is there after a power cut', async ({ server }) => {
  const post = async (path: string, body: object, headers = {}) => {
    const answer = await fetch(server.address + path, {
      method: 'POST',
      body: JSON.stringify(body),
      headers,
    });
    assert.equal(answer.status, 200);
    return answer.json();
  };
  const accounts = '/identitytoolkit.googleapis.com/v1/accounts:';
  const account = { email: 'ana@velora.example', password: 'secret1' };
  const { idToken, localId } = await post(`${accounts}signUp`, account);
  const headers = { authorization: `Bearer ${idToken}` };

  const answered: string[] = [];
  /** Writes documents until the server is gone. */
  const keepWriting = async (writer: number) => {
    for (let count = 0; ; count++) {
      const name = `${documents}/routine_journal/${localId}/photos/${writer}-${count}`;
      const fields = { note: { stringValue: 'x'.repeat(1000) } };
      await post(`/v1/${documents}:commit`, { writes: [{ update: { name, fields } }] }, headers);
      answered.push(name);
    }
  };
  const writers = [1, 2, 3, 4].map((writer) => keepWriting(writer).catch(() => undefined));
  while (answered.length < 200) await new Promise((resolve) => setTimeout(resolve, 10));
  await server.stop('SIGKILL');
  await Promise.all(writers);
  await server.start();

  assert.equal((await post(`${accounts}signInWithPassword`, account)).localId, localId);
  // The ID token was signed before the cut: its key must have survived too.
  const everything = { structuredQuery: { from: [{ collectionId: 'photos' }] } };
  const photos = await post(`/v1/${documents}/routine_journal/${localId}:runQuery`, everything, headers);
  const kept = new Set(photos.map(({ document }: { document: { name: string } }) => document.name));
  assert.deepEqual(
    answered.filter((name) => !kept.has(name)),
    [],
  );
});
