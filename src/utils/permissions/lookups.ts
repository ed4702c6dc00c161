import { encodedId } from "@/utils/encodedId";
import { isKnownTimeZone } from "@/utils/format";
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
 * The signed-in user's rights for code that runs without screens, such as geofence events and timer buttons in
 * notifications. Screens use `useAuthorize` instead.
 */

export const getPermissions = (account: Partial<Account>): AccountPermissions =>
	Object.fromEntries(
		ACCOUNT_PERMISSION_KEYS.map((name) => [name, account[name] === true]),
	) as AccountPermissions;

export function getAccountPermissions(): Pick<AccountPermissions, "timeSheetsAllowed"> {
	const account = readCopy<Partial<Account>>(ACCOUNT_STORAGE_KEY);
	return { timeSheetsAllowed: getPermissions(account ?? {}).timeSheetsAllowed };
}

/** An empty string while no user is signed in. Falls back to the phone's zone if it doesn't know the account's. */
export function getAccountTimeZone(): string {
	const name = readCopy<Partial<Account>>(ACCOUNT_STORAGE_KEY)?.timezone?.name ?? "";
	return name && !isKnownTimeZone(name) ? defaultAccount.timezone.name : name;
}

export function getEncodedSessionUserId(): string | undefined {
	const userId = storage.readObject<{ userId?: string }>(SESSION_STORAGE_KEY)?.userId;
	return userId ? encodedId(userId) : undefined;
}

const readStoredUser = () => readCopy<Partial<User>>(USER_STORAGE_KEY);

let cachedRole: "admin" | "user" | undefined;

/** Cached until the logout. */
export function getRole(): "admin" | "user" {
	cachedRole ??= readStoredUser()?.admin === true ? "admin" : "user";
	return cachedRole;
}

/** Called at logout, since the next user may have another role. */
export const clearCachedRole = (): void => {
	cachedRole = undefined;
};

export function getUserPermissions({ timeSheetsAllowed }: { timeSheetsAllowed: boolean }) {
	const entries = new Map(readStoredUser()?.permissions?.map((entry) => [entry.name, entry]));
	const hasRight = (level: keyof PermissionEntry, name: string) =>
		entries.get(name)?.[level] === true;
	return {
		canViewJobs: hasRight("read", "jobs"),
		canManageTimers: timeSheetsAllowed && hasRight("manage", "timeSheetEntries"),
		canEditTimers: timeSheetsAllowed && hasRight("write", "timeSheetEntries"),
		// Requires both rights, so that timers don't start in the background for users who can't start them on a screen.
		canStartTimers:
			timeSheetsAllowed && hasRight("create", "timeSheetEntries") && hasRight("create", "timers"),
	};
}
