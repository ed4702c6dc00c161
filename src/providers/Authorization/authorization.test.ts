import {
	ACCOUNT_PERMISSION_KEYS,
	type PermissionEntry,
	USER_PERMISSION_KEYS,
} from "@/utils/permissions";
import { authorizationRules } from "./AuthorizationProvider";
import type { CapabilityInput, Level } from "./capabilities";
import type { RuleName } from "./conditions";
import { createCan } from "./createAuthorizers";

const LEVELS: Level[] = [
	"list",
	"read",
	"write",
	"create",
	"delete",
	"manage",
	"full",
	"limitedRead",
];
const features = [
	"Activity Feed,Ai Receptionist,Arrival Windows,Automated Reviews,Brisko Assistant,Custom Fields",
	"Expenses,Gps Tracking,Job Forms,Lead Attribution,Lead Organization,Marketing Client Referrals",
	"On My Way,Progress Invoicing Schedules,Quote Choice Sets,Quote Margins,Salesperson Attribution",
	"Scheduling Jobs Notes,Self Serve Bookings,Setup Experience,Sms Messaging,Support,Time Sheets",
	"Wisetack,Work Requests",
]
	.join()
	.split(",")
	.map((name) => ({ name, enabled: true, available: true }));

type Rights = Partial<Record<(typeof USER_PERMISSION_KEYS)[number], Level[]>>;
const permissions = (rights: Rights): PermissionEntry[] =>
	Object.entries(rights).map(([name, levels]) => ({
		id: name,
		name,
		...(Object.fromEntries(LEVELS.map((level) => [level, levels.includes(level)])) as Record<
			Level,
			boolean
		>),
	}));
const everything = permissions(
	Object.fromEntries(USER_PERMISSION_KEYS.map((name) => [name, LEVELS])),
);

const account: CapabilityInput = { features, permissions: [], restFeatures: [], labs: [] };
const owner = { ...account, permissions: everything, isAccountAdmin: true, isAccountOwner: true };
const allowed = (input: CapabilityInput) => {
	const can = createCan(authorizationRules, input);
	return authorizationRules.map(({ name }) => name).filter(can);
};

/** These aren't available in the classic layout. */
const otherLayouts = [
	"viewMobilePOSPilot",
	"viewPOSClientsList",
	"viewPOSPaymentsList",
	"createPOSPayments",
	"viewFlatNavClientsTab",
	"viewFlatNavQuotesTab",
	"viewFlatNavJobsTab",
	"viewFlatNavInvoicesTab",
	"viewFlattenedNav",
];
const messages = ["viewMessageCenter", "viewMessageCenterMessages"];
const forAdmins = [
	"viewActivityFeed",
	"briskoAiBusinessAdvice",
	"viewHomeTab",
	"manageOnlineBookingNotifications",
	"manageCompany",
	"managePayouts",
];
const missing = (input: CapabilityInput) => {
	const can = createCan(authorizationRules, input);
	return authorizationRules.map(({ name }) => name).filter((name) => !can(name));
};

test("the owner and admins may do all that their account has; a user with every other right isn't an admin", () => {
	const alsoOff = ["briskoAiMobileNonAdminLabEnabled", ...messages, ...otherLayouts].sort();
	expect(missing(owner).sort()).toEqual(alsoOff);
	expect(missing({ ...owner, isAccountOwner: false }).sort()).toEqual(
		[...alsoOff, "managePayouts"].sort(),
	);
	const labs = [{ name: "Hey Brisko Alpha", enabled: true }];
	expect(missing({ ...account, labs, permissions: everything }).sort()).toEqual(
		[...forAdmins, ...messages, ...otherLayouts].sort(),
	);
});

test("a limited worker can do the day's work, and sees no prices, quotes or invoices", () => {
	const worker = permissions({
		scheduledItems: ["list", "read", "create", "write"],
		jobs: ["list", "read"],
		clients: ["list", "read"],
		jobNotes: ["read", "write"],
		formsAndChecklists: ["read", "write"],
		timers: ["create"],
		timeSheetEntries: ["read", "create"],
		expenses: ["create"],
	});
	const ofTheAccount: RuleName[] = [
		"viewArrivalWindows",
		"useCustomFields",
		"createWaypoint",
		"viewBriskoAssistant",
		"manageLeadAttribution",
		"viewLeads",
		"sendOnMyWayText",
		"accessOnMyWayText",
		"progressInvoicingSchedules",
		"editQuoteMargins",
		"viewSalespersonAttribution",
		"sendSms",
		"viewIntercomChat",
		"viewWisetack",
	];
	const own: RuleName[] = [
		"viewClientsList",
		"viewClients",
		"viewClientPhone",
		"viewClientWorkList",
		"createExpenses",
		"viewJobForms",
		"editJobForms",
		"viewJobsList",
		"viewJobs",
		"manageLocationTimers",
		"viewScheduleTab",
		"viewSearchTab",
		"viewJobNotes",
		"editJobNotes",
		"viewProductsAndServices",
		"viewSchedule",
		"createSchedule",
		"editSchedule",
		"viewScheduledItems",
		"createTasks",
		"editTasks",
		"viewTimer",
		"createTimer",
		"viewTimesheetTab",
		"startTimer",
		"createTimesheetEntries",
		"createVisit",
		"completeVisit",
		"editVisitInstructions",
		"editVisitDetails",
	];
	expect(allowed({ ...account, permissions: worker }).sort()).toEqual(
		[...ofTheAccount, ...own].sort(),
	);
});

test.each(ACCOUNT_PERMISSION_KEYS)("the account's switch %s opens what it names", (name) => {
	const opens: Record<string, string[]> = {
		messagingCenterEnabled: messages,
		mobileFlattenedNavEnabled: otherLayouts.filter((rule) => /Flat/.test(rule)),
	};
	const before = allowed(owner);
	const restFeatures = [{ name, enabled: true, available: true }];
	const after = allowed({ ...owner, restFeatures });
	expect(after.filter((rule) => !before.includes(rule)).sort()).toEqual((opens[name] ?? []).sort());
});

test.each<[string, Partial<CapabilityInput>, Partial<Record<RuleName, boolean>>]>([
	[
		"without job scheduling",
		{ permissions: everything, features: [] },
		{ viewJobs: false, viewSchedule: false, createTasks: false, createSchedule: true },
	],
	[
		"quotes only, and no requests in the account",
		{ permissions: permissions({ quotes: ["read"] }), features: [] },
		{ viewProductsAndServices: true, viewClientWorkList: true, viewRequests: false },
	],
	[
		"may delete but not manage",
		{ permissions: permissions({ scheduledItems: ["delete"] }) },
		{ deleteVisit: true, deleteSchedule: false },
	],
	[
		"a feature that is offered but off",
		{ features: [{ name: "On My Way", enabled: false, available: true }] },
		{ accessOnMyWayText: true, sendOnMyWayText: false },
	],
	[
		"the later of two entries",
		{
			permissions: [...permissions({ reports: ["read"] }), ...permissions({ reports: ["manage"] })],
		},
		{ viewReports: false },
	],
])("%s", (_, input, expected) => {
	const can = createCan(authorizationRules, { ...account, ...input });
	const names = Object.keys(expected) as RuleName[];
	expect(Object.fromEntries(names.map((name) => [name, can(name)]))).toEqual(expected);
});

test("an unknown rule is refused", () => {
	expect(createCan(authorizationRules, owner)("flyToTheMoon" as RuleName)).toBe(false);
});
