import { seedDemoJournal } from '../demo-account/seedDemoJournal';
import { openDatabase } from '../frame/database';
import type { ServerContext, Service } from '../frame/service';
import { createAccountPages } from './accounts/accountPages';
import { createAccountService } from './accounts/accountService';
import { accountTables, openAccountStore } from './accounts/accountStore';
import { createDocumentService } from './documents/documentService';
import { documentTable, openDocumentStore } from './documents/documentStore';
import { createFileService } from './files/fileService';
import { fileTable, openFileStore } from './files/fileStore';
import { createIdTokens, type IdTokens } from './idTokens';
import { createRemoteConfigurationService } from './remoteConfigurationService';

export interface CloudOptions {
  /** Errors of sign-in don't tell whether an address has an account, as in new real projects. */
  hidesAccounts?: boolean;
}

/** The cloud's accounts, documents, files and settings on this machine, as its official client library expects them. */
export async function createCloudServices(
  context: ServerContext,
  { hidesAccounts = process.env.CLOUD_HIDES_ACCOUNTS === '1' }: CloudOptions = {},
): Promise<{ services: Service[]; idTokens: IdTokens }> {
  const database = openDatabase(context, 'cloud', accountTables + documentTable + fileTable);
  const accounts = openAccountStore(database, context.now);
  const idTokens = createIdTokens(context, accounts);
  const documents = openDocumentStore(database);
  const files = openFileStore(database);
  await accounts.seed(() => seedDemoJournal(context, documents, files));

  const services = [
    createAccountService(accounts, idTokens, { now: context.now, hidesAccounts }),
    createAccountPages(accounts),
    createDocumentService(context, documents, idTokens),
    createFileService(context, files, idTokens),
    createRemoteConfigurationService(),
    { name: 'cloud data', handle: async () => undefined, close: database.close },
  ];
  return { services, idTokens };
}
