import { openDatabase } from '../frame/database';
import type { ServerContext, Service } from '../frame/service';
import { createAccountService } from './accounts/accountService';
import { accountTables, openAccountStore } from './accounts/accountStore';
import { createAccountPages } from './accounts/accountPages';
import { createDocumentService } from './documents/documentService';
import { documentTable } from './documents/documentStore';
import { createFileService } from './files/fileService';
import { fileTable } from './files/fileStore';
import { createIdTokens } from './idTokens';

export interface CloudOptions {
  /** Errors of sign-in don't tell whether an address has an account, as in new real projects. */
  hidesAccounts?: boolean;
}

/** The cloud's accounts, documents and files on this machine, as its official client library expects them. */
export async function createCloudServices(
  context: ServerContext,
  { hidesAccounts = process.env.CLOUD_HIDES_ACCOUNTS === '1' }: CloudOptions = {},
): Promise<Service[]> {
  const database = openDatabase(context, 'cloud', accountTables + documentTable + fileTable);
  const idTokens = createIdTokens(context);
  const accounts = openAccountStore(database, context.now);
  await accounts.seed();
  return [
    createAccountService(context, accounts, idTokens, hidesAccounts),
    createAccountPages(accounts),
    createDocumentService(context, database, idTokens),
    createFileService(context, database, idTokens),
    { name: 'cloud data', handle: async () => undefined, close: database.close },
  ];
}
