import { type Account, defaultAccount, type Feature, type Lab } from "@/utils/permissions";
import {
	ACCOUNT_RIGHTS_STORAGE_KEY,
	ACCOUNT_STORAGE_KEY,
	readCopy,
	storage,
	storeCopy,
} from "@/utils/storage";
import { timezoneOf } from "./gqlResponseDataTransformer";

/** The service's last response, stored for a start without a network. */
export interface AccountData {
	account: Account;
	features: Feature[];
	labs: Lab[];
}

export const noAccountData: AccountData = { account: defaultAccount, features: [], labs: [] };

export function readAccountCopy(): AccountData {
	const account = readCopy<Partial<Account>>(ACCOUNT_STORAGE_KEY);
	const rights = readCopy<Partial<AccountData>>(ACCOUNT_RIGHTS_STORAGE_KEY);
	return {
		account: {
			...defaultAccount,
			...account,
			// An earlier version stored time zones that the phone doesn't know, and then crashed at each start.
			timezone: timezoneOf(account?.timezone?.name),
		},
		features: rights?.features ?? [],
		labs: rights?.labs ?? [],
	};
}

export function storeAccountCopy({ account, features, labs }: AccountData): void {
	storeCopy(ACCOUNT_STORAGE_KEY, account);
	storeCopy(ACCOUNT_RIGHTS_STORAGE_KEY, { features, labs });
}

export const deleteAccountCopy = (): void =>
	storage.multiRemove([ACCOUNT_STORAGE_KEY, ACCOUNT_RIGHTS_STORAGE_KEY]);
