import { randomUUID } from "node:crypto";
import { timeZoneOf } from "./account";
import { inTimeZone } from "./dates";
import { changeListeners, seeds } from "./features";
import type { NewerMode } from "./newerService";
import { SAMPLE_EMAIL_DOMAIN } from "./people";
import { getOrCreate, Records } from "./records";
import type { Fields, Row } from "./types";
import { setUpdatedAt } from "./updatedAt";

/** A fault that a test has requested for the operations of that name. */
export interface Fault {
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
		| "end"
		| "cutOff";
	status?: number;
	body?: unknown;
	userErrors?: { path: string[]; message: string }[];
	ms?: number;
	/** How long the service goes on working after the connection has broken, in milliseconds. */
	takes?: number;
	/** How often the fault occurs; without it, until `heal`. */
	times?: number;
}

interface LoggedRequest {
	at: string;
	operation: string;
	kind: "query" | "mutation" | "subscription" | "rest";
	variables: unknown;
	headers: Record<string, string>;
	user?: string;
}

export interface Settings {
	/** Stops the business's clock at this time. */
	now?: string;
	/** How long an access token is valid, in seconds. */
	tokenLife?: number;
	large?: boolean;
	/** Creates only the users and the account, as after a sign-up. */
	empty?: boolean;
	/** The values of flags, experiments, account features and labs, by name. */
	flags?: Record<string, string>;
	experiments?: Record<string, string>;
	features?: Record<string, boolean>;
	labs?: Record<string, boolean>;
	newer?: NewerMode;
	/** The maximum number of records on a page, whatever was asked for. */
	pageSize?: number;
	/** Leaves out fractions of a second in responses. */
	wholeSeconds?: boolean;
	/** How long a file's address is valid, in seconds. */
	fileLife?: number;
}

/** One business with its records, users and requested faults. Each test has its own. */
export class Business {
	db = new Records();
	settings: Settings = {};
	faults: Fault[] = [];
	log: LoggedRequest[] = [];
	/** Uploaded files by their key. */
	files = new Map<string, { type: string; bytes: Buffer }>();
	/** Passwords by user id. */
	passwords = new Map<string, string>();
	/** Functions that pass news to the open sockets, with the subscription's field. */
	subscribers = new Set<(field: string, news: unknown) => void>();
	/** The open sockets of this business. */
	sockets = new Set<{ terminate(): void }>();

	/**
	 * A business whose name is or starts with `pos`, `demo` or `start` is a point of sale. `pos` takes cards,
	 * `demo` still has to set up payments, and `start` still has to answer the wizard's questions too.
	 */
	get pointOfSale(): "pos" | "demo" | "start" | undefined {
		return /^(pos|demo|start)\b/.exec(this.key)?.[1] as Business["pointOfSale"];
	}

	/** As many records as a large business has, but only the sample's few users and visits around today. */
	get isQuiet(): boolean {
		return /^quiet\b/.test(this.key);
	}

	/** Whether the business was created by a sign-up in the app, and so starts without records. */
	get isSignedUp(): boolean {
		return /^new-/.test(this.key);
	}

	constructor(readonly key: string) {
		this.reset();
	}

	/** The time on the business's own clock. */
	now = () => inTimeZone(timeZoneOf(this.db), this.settings.now ?? Date.now());

	reset(settings: Settings = {}) {
		const named = { large: /^(large|quiet)\b/.test(this.key), empty: /^branch\b/.test(this.key) };
		this.settings = { ...named, ...settings };
		this.db = new Records();
		this.faults = [];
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
			setUpdatedAt(change, this.db.get, this.now());
			for (const react of changeListeners()) react(change, this);
		});
	}

	/** Sends news to all subscribers of that field. */
	publish(field: string, news: unknown) {
		for (const hear of this.subscribers) hear(field, news);
	}

	userByEmail = (email: string): Row | undefined =>
		this.db.all("User").find((user) => user.email?.raw?.toLowerCase() === email.toLowerCase());

	/** An invitation's code contains the business: `sms-nina+anything`, or just `sms-nina` in the usual one. */
	invitationCodeFor = (name: string) => `sms-${name}${this.key && `+${this.key}`}`;

	/** Finds the first fault requested for this operation, and of this kind if one is given. Counts it as used. */
	takeFault(operation: string, kind?: Fault["kind"]): Fault | undefined {
		const at = this.faults.findIndex(
			(s) => [operation, "*"].includes(s.operation) && (!kind || s.kind === kind),
		);
		const found = this.faults[at];
		if (found?.times !== undefined && --found.times <= 0) this.faults.splice(at, 1);
		return found;
	}

	logRequest(entry: Omit<LoggedRequest, "at">) {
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
export const headersWithoutSecrets = (headers: Fields) =>
	Object.fromEntries(Object.entries(headers).filter(([key]) => !secret.test(key)));

const businesses = new Map<string, Business>();

/** Returns the business of that name. It is created with its sample records at the first call. */
export function businessNamed(key = ""): Business {
	return getOrCreate(businesses, key, () => new Business(key));
}

export const createNewBusiness = (): Business => businessNamed(`new-${randomUUID()}`);

/**
 * The business that an e-mail address signs in to. For the sample users, the word after the "+" names it. Other
 * addresses belong to people who have signed up or joined a team.
 */
export function businessOfEmail(email: string): Business | undefined {
	if (!email) return undefined;
	const [, tag = ""] = /^[^+@]+(?:\+([^@]+))?@/.exec(email) ?? [];
	const named = email.toLowerCase().endsWith(`@${SAMPLE_EMAIL_DOMAIN}`)
		? businessNamed(tag)
		: undefined;
	if (named?.userByEmail(email)) return named;
	const hasJoined = (one: Business) => one.userByEmail(email)?.status === "ACTIVATED";
	return [...businesses.values()].find(hasJoined) ?? named;
}
