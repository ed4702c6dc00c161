import { encodedId } from "@/utils/encodedId";
import { isKnownZone } from "@/utils/format";
import {
	ACCOUNT_STORAGE_KEY,
	readCopy,
	SESSION_STORAGE_KEY,
	storage,
	USER_STORAGE_KEY,
} from "@/utils/storage";
import { type Account, defaultAccount } from "./account";
import { ACCOUNT_PERMISSION_KEYS, type AccountPermissions } from "./keys";
import type { PermissionEntry, User } from "./user";

/*
 * What code without screens may know of the signed-in person: a geofence event, a timer's button in a
 * notice. Screens ask `useAuthorize` instead.
 */

export const getPermissions = (account: Partial<Account>): AccountPermissions =>
	Object.fromEntries(
		ACCOUNT_PERMISSION_KEYS.map((name) => [name, account[name] === true]),
	) as AccountPermissions;

export function getAccountPermissions(): Pick<AccountPermissions, "timeSheetsAllowed"> {
	const account = readCopy<Partial<Account>>(ACCOUNT_STORAGE_KEY);
	return { timeSheetsAllowed: getPermissions(account ?? {}).timeSheetsAllowed };
}

/** An empty text when nobody has signed in; the phone's own where it doesn't know the account's. */
export function getAccountTimeZone(): string {
	const name = readCopy<Partial<Account>>(ACCOUNT_STORAGE_KEY)?.timezone?.name ?? "";
	return name && !isKnownZone(name) ? defaultAccount.timezone.name : name;
}

export function getEncodedSessionUserId(): string | undefined {
	const userId = storage.readObject<{ userId?: string }>(SESSION_STORAGE_KEY)?.userId;
	return userId ? encodedId(userId) : undefined;
}

const storedUser = () => readCopy<Partial<User>>(USER_STORAGE_KEY);

let role: "admin" | "user" | undefined;

/** Worked out once for each person. */
export function getRole(): "admin" | "user" {
	role ??= storedUser()?.admin === true ? "admin" : "user";
	return role;
}

/** At a logout: the next person may have another one. */
export const forgetRole = (): void => {
	role = undefined;
};

export function getUserPermissions({ timeSheetsAllowed }: { timeSheetsAllowed: boolean }) {
	const entries = new Map(storedUser()?.permissions?.map((entry) => [entry.name, entry]));
	const may = (level: keyof PermissionEntry, name: string) => entries.get(name)?.[level] === true;
	return {
		canViewJobs: may("read", "jobs"),
		canManageTimers: timeSheetsAllowed && may("manage", "timeSheetEntries"),
		canEditTimers: timeSheetsAllowed && may("write", "timeSheetEntries"),
		// Screens ask for the one right, a closed app was asked for the other: nobody is timed now and then.
		canStartTimers:
			timeSheetsAllowed && may("create", "timeSheetEntries") && may("create", "timers"),
	};
}
