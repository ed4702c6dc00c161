import {
	ACCOUNT_STORAGE_KEY,
	SESSION_STORAGE_KEY,
	storage,
	storeCopy,
	USER_STORAGE_KEY,
} from "@/utils/storage";
import {
	clearCachedRole,
	getAccountPermissions,
	getAccountTimeZone,
	getEncodedSessionUserId,
	getRole,
	getUserPermissions,
} from "./lookups";

const timeSheets = { name: "timeSheetEntries", manage: true, create: false };
const store = (account: unknown, user: unknown) => {
	storeCopy(ACCOUNT_STORAGE_KEY, account as object);
	storeCopy(USER_STORAGE_KEY, user as object);
};
beforeEach(() => {
	storage.multiRemove([ACCOUNT_STORAGE_KEY, USER_STORAGE_KEY, SESSION_STORAGE_KEY]);
	clearCachedRole();
});

const none = {
	canViewJobs: false,
	canManageTimers: false,
	canStartTimers: false,
	canEditTimers: false,
};

test.each([
	[undefined, undefined, none],
	[{ timeSheetsAllowed: true }, { permissions: [timeSheets] }, { ...none, canManageTimers: true }],
	[
		{ timeSheetsAllowed: false },
		{ permissions: [timeSheets, { name: "jobs", read: true }] },
		{ ...none, canViewJobs: true },
	],
	[
		{ timeSheetsAllowed: true },
		{ permissions: [{ ...timeSheets, create: true, write: true }] },
		{ ...none, canManageTimers: true, canEditTimers: true },
	],
	[
		{ timeSheetsAllowed: true },
		{
			permissions: [
				{ ...timeSheets, create: true },
				{ name: "timers", create: true },
			],
		},
		{ ...none, canManageTimers: true, canStartTimers: true },
	],
])("rights for code without screens, given %j and %j", (account, user, expected) => {
	if (account) store(account, user);
	expect(getUserPermissions(getAccountPermissions())).toEqual(expected);
});

test("an admin's role doesn't carry over to the next user, and a damaged or missing record counts as empty", () => {
	store({}, { admin: true });
	expect(getRole()).toBe("admin");
	storage.write(USER_STORAGE_KEY, "{half");
	expect(getRole()).toBe("admin");
	clearCachedRole();
	expect([getRole(), getAccountTimeZone(), getEncodedSessionUserId()]).toEqual([
		"user",
		"",
		undefined,
	]);
});
