import { type Rights, rightsOf } from "./permissions";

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
export const colleagueLogin = (index: number) => `colleague-${index % COLLEAGUE_COUNT}`;

/** `maya@greenfield.example`, and `maya+tag@greenfield.example` in the business called "tag". */
export const emailOf = (login: string, businessName: string) =>
	`${login}${businessName && `+${businessName}`}@${SAMPLE_EMAIL_DOMAIN}`;
