import { isDeepStrictEqual } from "node:util";
import { encodeId } from "./records";
import type { Fields } from "./types";

/** What a user may do, by subject: `{ clients: ["read", "create"] }`. */
export type Rights = Record<string, string[]>;

/** The app's four roles for workers. */
const ROLES = ["limitedWorker", "standardWorker", "dispatcher", "manager"] as const;
type Role = (typeof ROLES)[number];

/** Each level includes those before it. */
const LEVELS = ["read", "create", "write", "manage", "delete"];

/** The highest level of each role for a subject. With a "+", the role also has the lists. */
const highestLevels: Record<
	string,
	[limitedWorker: string, standardWorker: string, dispatcher: string, manager: string]
> = {
	scheduledItems: ["create+", "create+", "manage+", "manage+"],
	timers: ["create", "create", "write", "write"],
	timeSheetEntries: ["create+", "create+", "write+", "write+"],
	expenses: ["write+", "write+", "write+", "write+"],
	pricing: ["none", "read", "read", "read"],
	clients: ["read", "read+", "write+", "delete+"],
	workRequests: ["read", "read+", "write+", "delete+"],
	quotes: ["none", "read+", "read+", "delete+"],
	jobs: ["read", "read+", "write+", "delete+"],
	invoices: ["none", "read", "read+", "delete+"],
	clientNotes: ["write", "write", "write", "delete"],
	workRequestNotes: ["write", "write", "write", "delete"],
	quoteNotes: ["none", "write", "write", "delete"],
	jobNotes: ["write", "write", "write", "delete"],
	invoiceNotes: ["none", "write", "write", "delete"],
	clientMedia: ["read", "read", "read", "read"],
	formsAndChecklists: ["write", "write", "write", "write"],
};

function levelsUpTo(highestLevel: string): string[] {
	const [level = ""] = highestLevel.split("+");
	const levels = LEVELS.slice(0, LEVELS.indexOf(level) + 1);
	return highestLevel.endsWith("+") ? [...levels, "list"] : levels;
}

export function rightsOf(role: Role): Rights {
	const roleIndex = ROLES.indexOf(role);
	const entries = Object.entries(highestLevels).map(([subject, levels]) => [
		subject,
		levelsUpTo(levels[roleIndex] ?? "none"),
	]);
	return Object.fromEntries(entries);
}

/** All subjects and levels that the app asks for. */
const PERMISSION_SUBJECTS = [
	"aiReceptionist",
	"clientMedia",
	"clientNotes",
	"clients",
	"expenses",
	"formsAndChecklists",
	"invoiceNotes",
	"invoices",
	"jobNotes",
	"jobs",
	"marketingSuite",
	"pricing",
	"quoteNotes",
	"quotes",
	"reports",
	"scheduledItems",
	"setupExperience",
	"timeSheetEntries",
	"timers",
	"transactions",
	"twoWaySms",
	"workRequestNotes",
	"workRequests",
];
const PERMISSION_LEVELS = [
	"create",
	"delete",
	"full",
	"limitedRead",
	"list",
	"manage",
	"read",
	"write",
];

/** One entry for each subject, with a flag for each level. Without `rights` everything is allowed. */
export const permissionsOf = (rights?: Rights): Fields[] =>
	PERMISSION_SUBJECTS.map((name, index) => {
		const isAllowed = (level: string) =>
			rights ? Boolean(rights[name]?.includes(level)) : level !== "limitedRead";
		const flags = PERMISSION_LEVELS.map((level) => [level, isAllowed(level)]);
		const id = encodeId(index + 1);
		return { id, name, ...Object.fromEntries(flags) };
	});

/** The role with exactly these permissions, as the app's settings name it. */
export function permissionPresetOf(permissions: Fields[]): string {
	const role = ROLES.find((one) => isDeepStrictEqual(permissions, permissionsOf(rightsOf(one))));
	return role ? role.replace(/[A-Z]/, "_$&").toUpperCase() : "CUSTOM";
}
