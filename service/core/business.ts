import { randomUUID } from "node:crypto";
import { reactions, seeds } from "./features";
import type { Newer } from "./newer";
import { DOMAIN } from "./people";
import { madeOnce, Records } from "./records";
import type { Fields, Row } from "./types";

/** Something that goes wrong on purpose, for the operations of that name. */
export interface Switch {
	operation: string;
	kind:
		| "status"
		| "errors"
		| "userErrors"
		| "answer"
		| "delay"
		| "dropBefore"
		| "dropDuring"
		| "dropAfter"
		| "errorAfter"
		| "cutOff";
	status?: number;
	body?: unknown;
	userErrors?: { path: string[]; message: string }[];
	ms?: number;
	/** How long the service works on it, in milliseconds, though the connection breaks before that. */
	takes?: number;
	/** How often it happens; until the next reset when absent. */
	times?: number;
}

interface Received {
	at: string;
	operation: string;
	kind: "query" | "mutation" | "subscription" | "rest";
	variables: unknown;
	headers: Record<string, string>;
	user?: string;
}

export interface Settings {
	/** The business's time stands still here. */
	now?: string;
	/** Life of an access token in seconds. */
	tokenLife?: number;
	large?: boolean;
	/** Only the people and the account, as after a sign-up. */
	empty?: boolean;
	/** What flags, experiments, account features and labs answer, by name. */
	flags?: Record<string, string>;
	experiments?: Record<string, string>;
	features?: Record<string, boolean>;
	labs?: Record<string, boolean>;
	newer?: Newer;
	/** The most records that a page holds, whatever was asked for. */
	pageSize?: number;
	/** Answers tell no fractions of a second. */
	wholeSeconds?: boolean;
	/** Seconds until a file's address has run out. */
	fileLife?: number;
}

/** One business with its records, people and switches; each test has its own. */
export class Business {
	db = new Records();
	settings: Settings = {};
	switches: Switch[] = [];
	log: Received[] = [];
	/** Uploaded files by their key. */
	files = new Map<string, { type: string; bytes: Buffer }>();
	/** Passwords by user id. */
	passwords = new Map<string, string>();
	/** The open sockets' ears: each is told the subscription's field and its news. */
	subscribers = new Set<(field: string, news: unknown) => void>();
	/** Ends every open socket of this business. */
	sockets = new Set<{ terminate(): void }>();

	/**
	 * A business called `pos`, `demo` or `start`, or so and anything, is a point of sale. One takes cards, one
	 * has yet to set its payments up, and one has yet to answer the wizard's questions too.
	 */
	get pointOfSale(): "pos" | "demo" | "start" | undefined {
		return /^(pos|demo|start)\b/.exec(this.key)?.[1] as Business["pointOfSale"];
	}

	/** As many records as in a large business, but the sample's few people and visits of these days. */
	get isQuiet(): boolean {
		return /^quiet\b/.test(this.key);
	}

	/** Its owner made it in the app, and begins with nothing. */
	get isSignedUp(): boolean {
		return /^new-/.test(this.key);
	}

	constructor(readonly key: string) {
		this.reset();
	}

	now = () => new Date(this.settings.now ?? Date.now());

	reset(settings: Settings = {}) {
		const named = { large: /^(large|quiet)\b/.test(this.key), empty: /^branch\b/.test(this.key) };
		this.settings = { ...named, ...settings };
		this.db = new Records();
		this.switches = [];
		this.log = [];
		this.passwords.clear();
		this.files.clear();
		const done = new Set<string>();
		const sow = (name: string) => {
			const found = seeds().find((seed) => seed.name === name);
			if (!found || done.has(name)) return;
			done.add(name);
			found.needs?.forEach(sow);
			found.seed(this.db, { now: this.now(), large: Boolean(this.settings.large), business: this });
		};
		for (const { name } of seeds()) sow(name);
		this.db.endSeed((change) => {
			for (const react of reactions()) react(change, this);
		});
	}

	/** Sends news to everybody who subscribed to that field. */
	publish(field: string, news: unknown) {
		for (const hear of this.subscribers) hear(field, news);
	}

	userByEmail = (email: string): Row | undefined =>
		this.db.all("User").find((user) => user.email?.raw.toLowerCase() === email.toLowerCase());

	/** The first switch for this operation (and of that kind, if one is named), used up once. */
	takeSwitch(operation: string, kind?: Switch["kind"]): Switch | undefined {
		const at = this.switches.findIndex(
			(s) => [operation, "*"].includes(s.operation) && (!kind || s.kind === kind),
		);
		const found = this.switches[at];
		if (found?.times !== undefined && --found.times <= 0) this.switches.splice(at, 1);
		return found;
	}

	record(entry: Omit<Received, "at">) {
		this.log.push({ at: this.now().toISOString(), ...entry, variables: hide(entry.variables) });
		if (this.log.length > 2000) this.log.shift();
	}
}

const secret = /token|password|secret|authorization|^pin$/i;
const hide = (value: unknown): unknown => {
	if (Array.isArray(value)) return value.map(hide);
	if (value === null || typeof value !== "object") return value;
	return Object.fromEntries(
		Object.entries(value).map(([key, inner]) => [key, secret.test(key) ? "(hidden)" : hide(inner)]),
	);
};
export const withoutSecrets = (headers: Fields) =>
	Object.fromEntries(Object.entries(headers).filter(([key]) => !secret.test(key)));

const businesses = new Map<string, Business>();

/** The business of that name, made with its sample records when first asked for. */
export function business(key = ""): Business {
	return madeOnce(businesses, key, () => new Business(key));
}

/** Businesses that signed up here, by their owner's e-mail address. */
const signedUp = new Map<string, string>();
export function newBusiness(email: string): Business {
	const key = `new-${randomUUID()}`;
	signedUp.set(email.toLowerCase(), key);
	return business(key);
}

/** Which business an e-mail address signs in to: the word after its "+" names it. */
export function businessOf(email: string): Business | undefined {
	const own = signedUp.get(email.toLowerCase());
	if (own) return business(own);
	const [, tag = ""] = /^[^+@]+(?:\+([^@]+))?@/.exec(email) ?? [];
	return email.toLowerCase().endsWith(`@${DOMAIN}`) ? business(tag) : undefined;
}
