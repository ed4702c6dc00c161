import type { Fields } from "./types";

/** The password of all sample users. They are invented, and the service is only reachable from this machine. */
export const PASSWORD = "garden-gate";
export const DOMAIN = "greenfield.example";

interface Person {
	login: string;
	first: string;
	last: string;
	layout: "classic" | "flattened" | "pos";
	role: "owner" | "admin" | "worker";
	/** A worker's rights. Owners and admins have all rights. */
	rights?: Record<string, string[]>;
	phone: string;
}

export const fieldWork = {
	scheduledItems: ["list", "read", "create", "write"],
	jobs: ["list", "read"],
	clients: ["list", "read"],
	jobNotes: ["list", "read", "create", "write"],
	clientNotes: ["list", "read"],
	clientMedia: ["list", "read"],
	formsAndChecklists: ["list", "read", "write"],
	timers: ["list", "read", "create", "write"],
	timeSheetEntries: ["list", "read", "create", "write"],
	expenses: ["list", "read", "create"],
};

const seen = ["read"];
const own = ["list", "read", "create"];
const noted = ["list", "read", "create", "write"];
/** The role that every invited user begins with: "Worker (Limited access)". */
const limitedWorker = {
	scheduledItems: own,
	timers: own,
	timeSheetEntries: own,
	clients: seen,
	workRequests: seen,
	jobs: seen,
	clientMedia: ["list", "read"],
	clientNotes: noted,
	workRequestNotes: noted,
	jobNotes: noted,
	expenses: noted,
	formsAndChecklists: ["list", "read", "write"],
};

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
		rights: { ...fieldWork, pricing: ["list", "read"], quotes: ["list", "read"] },
	},
	{
		login: "lucia",
		first: "Lucía",
		last: "Fernández",
		layout: "classic",
		role: "worker",
		phone: "+12085550104",
		rights: limitedWorker,
	},
	{
		login: "ben",
		first: "Ben",
		last: "Achterberg",
		layout: "classic",
		role: "worker",
		phone: "+12085550105",
		rights: fieldWork,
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
export const COLLEAGUES = 300;
export const colleague = (at: number) => `colleague-${at % COLLEAGUES}`;

const subjects =
	"aiReceptionist clientMedia clientNotes clients expenses formsAndChecklists invoiceNotes invoices jobNotes jobs marketingSuite pricing quoteNotes quotes reports scheduledItems setupExperience timeSheetEntries timers transactions twoWaySms workRequestNotes workRequests".split(
		" ",
	);
const levels = ["create", "delete", "full", "limitedRead", "list", "manage", "read", "write"];

/** One entry for each subject, with a flag for each level. Without `rights` everything is allowed. */
export const permissions = (rights?: Person["rights"]): Fields[] =>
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

/** `maya@greenfield.example`, and `maya+tag@greenfield.example` in the business called "tag". */
export const emailOf = (login: string, business: string) =>
	`${login}${business && `+${business}`}@${DOMAIN}`;
