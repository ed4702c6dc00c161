import { isDeepStrictEqual } from "node:util";
import type { Fields } from "./types";

type Rights = Record<string, string[]>;

/** The password of all sample users, who are invented. */
export const SAMPLE_PASSWORD = "garden-gate";
export const SAMPLE_EMAIL_DOMAIN = "greenfield.example";

interface Person {
	login: string;
	first: string;
	last: string;
	layout: "classic" | "flattened" | "pos";
	role: "owner" | "admin" | "worker";
	/** A worker's rights. Owners and admins have all rights. */
	rights?: Rights;
	phone: string;
}

/** The app's four roles, and what each may do: read, create, write, manage, delete. Each includes those before it. */
const roles = ["limitedWorker", "standardWorker", "dispatcher", "manager"] as const;
/** With "+", the role also has the lists. */
const table: Record<string, string> = {
	scheduledItems: "c+ c+ m+ m+",
	timers: "c c w w",
	timeSheetEntries: "c+ c+ w+ w+",
	expenses: "w+ w+ w+ w+",
	pricing: "- r r r",
	clients: "r r+ w+ d+",
	workRequests: "r r+ w+ d+",
	quotes: "- r+ r+ d+",
	jobs: "r r+ w+ d+",
	invoices: "- r r+ d+",
	clientNotes: "w w w d",
	workRequestNotes: "w w w d",
	quoteNotes: "- w w d",
	jobNotes: "w w w d",
	invoiceNotes: "- w w d",
	clientMedia: "r r r r",
	formsAndChecklists: "w w w w",
};

const levelsUpTo = ([letter = "", list]: string) => {
	const steps = ["read", "create", "write", "manage", "delete"];
	const last = steps.findIndex((step) => step.startsWith(letter));
	return [...steps.slice(0, last + 1), ...(list ? ["list"] : [])];
};

export const rightsOf = (role: (typeof roles)[number]): Rights =>
	Object.fromEntries(
		Object.entries(table).map(([subject, levels]) => [
			subject,
			levelsUpTo(levels.split(" ")[roles.indexOf(role)] ?? "-"),
		]),
	);

export const people: Person[] = [
	{
		login: "maya",
		first: "Maya",
		last: "Okafor",
		layout: "classic",
		role: "owner",
		phone: "+12085550101",
	},
	{
		login: "tom",
		first: "Tom",
		last: "Lindqvist",
		layout: "classic",
		role: "admin",
		phone: "+12085550102",
	},
	{
		login: "dana",
		first: "Dana",
		last: "Whitehorse",
		layout: "classic",
		role: "worker",
		phone: "+12085550103",
		rights: rightsOf("standardWorker"),
	},
	{
		login: "lucia",
		first: "Lucía",
		last: "Fernández",
		layout: "classic",
		role: "worker",
		phone: "+12085550104",
		rights: rightsOf("limitedWorker"),
	},
	{
		login: "ben",
		first: "Ben",
		last: "Achterberg",
		layout: "classic",
		role: "worker",
		phone: "+12085550105",
		rights: rightsOf("limitedWorker"),
	},
	{
		login: "iris",
		first: "Iris",
		last: "Nakamura",
		layout: "classic",
		role: "worker",
		phone: "+12085550108",
		rights: rightsOf("dispatcher"),
	},
	{
		login: "omar",
		first: "Omar",
		last: "Haddad",
		layout: "classic",
		role: "worker",
		phone: "+12085550109",
		rights: rightsOf("manager"),
	},
	{
		login: "flora",
		first: "Flora",
		last: "Castellanos",
		layout: "flattened",
		role: "admin",
		phone: "+12085550106",
	},
	{
		login: "pete",
		first: "Pete",
		last: "Marchetti",
		layout: "pos",
		role: "admin",
		phone: "+12085550107",
	},
];

/** The number of additional users in a large business. */
export const COLLEAGUE_COUNT = 300;
export const colleagueLogin = (at: number) => `colleague-${at % COLLEAGUE_COUNT}`;

const subjects =
	"aiReceptionist clientMedia clientNotes clients expenses formsAndChecklists invoiceNotes invoices jobNotes jobs marketingSuite pricing quoteNotes quotes reports scheduledItems setupExperience timeSheetEntries timers transactions twoWaySms workRequestNotes workRequests".split(
		" ",
	);
const levels = ["create", "delete", "full", "limitedRead", "list", "manage", "read", "write"];

/** One entry for each subject, with a flag for each level. Without `rights` everything is allowed. */
export const permissionsOf = (rights?: Rights): Fields[] =>
	subjects.map((name, at) => ({
		id: Buffer.from(String(at + 1)).toString("base64"),
		name,
		...Object.fromEntries(
			levels.map((level) => [
				level,
				rights ? Boolean(rights[name]?.includes(level)) : level !== "limitedRead",
			]),
		),
	}));

/** The role with exactly these permissions, as the app's settings name it. */
export const permissionPresetOf = (held: Fields[]): string => {
	const role = roles.find((one) => isDeepStrictEqual(held, permissionsOf(rightsOf(one))));
	return role ? role.replace(/[A-Z]/, "_$&").toUpperCase() : "CUSTOM";
};

/** `maya@greenfield.example`, and `maya+tag@greenfield.example` in the business called "tag". */
export const emailOf = (login: string, business: string) =>
	`${login}${business && `+${business}`}@${SAMPLE_EMAIL_DOMAIN}`;
