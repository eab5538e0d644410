import { openLocalServer, type LocalServerOptions } from '../../local-server/localServer';

let close: (() => Promise<void>) | undefined;

process.on('message', async (options: LocalServerOptions | 'close') => {
  let port = 0;
  if (options === 'close') await close?.();
  else ({ port, close } = await openLocalServer(options));
  process.send!(port);
});
process.on('disconnect', () => process.exit());
