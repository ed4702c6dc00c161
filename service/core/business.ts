import { randomUUID } from "node:crypto";
import { timeZoneOf } from "./account";
import { inTimeZone } from "./dates";
import type { Fault } from "./faults";
import { changeListeners, seeds } from "./features";
import type { NewerMode } from "./newerService";
import { SAMPLE_EMAIL_DOMAIN } from "./people";
import { getOrCreate, Records } from "./records";
import { hideSecrets } from "./secrets";
import type { Row } from "./types";
import { setUpdatedAt } from "./updatedAt";

const MAX_LOGGED_REQUESTS = 2000;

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
	/** Creates as many records as a large business has. */
	large?: boolean;
	/** Creates only the users and the account, as after a sign-up. */
	empty?: boolean;
	/** The values of flags, experiments, account features and labs, by name. */
	flags?: Record<string, string>;
	experiments?: Record<string, string>;
	features?: Record<string, boolean>;
	labs?: Record<string, boolean>;
	/** Simulates a service that is newer than the app. */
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
	/** Functions that pass what is published to the open sockets. */
	subscribers = new Set<(field: string, payload: unknown) => void>();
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

	/** Begins again with new sample records. */
	reset(settings: Settings = {}) {
		const settingsOfName = {
			large: /^(large|quiet)\b/.test(this.key),
			empty: /^branch\b/.test(this.key),
		};
		this.settings = { ...settingsOfName, ...settings };
		this.db = new Records();
		this.faults = [];
		this.log = [];
		this.passwords.clear();
		this.files.clear();
		this.createSampleRecords();
		this.db.endSeed((change) => {
			setUpdatedAt(change, this.db.get, this.now());
			for (const onChange of changeListeners()) onChange(change, this);
		});
	}

	private createSampleRecords() {
		const finishedFeatures = new Set<string>();
		const runSeed = (featureName: string) => {
			const feature = seeds().find(({ name }) => name === featureName);
			if (!feature || finishedFeatures.has(featureName)) return;
			finishedFeatures.add(featureName);
			feature.needs?.forEach(runSeed);
			const large = Boolean(this.settings.large);
			feature.seed(this.db, { now: this.now(), large, business: this });
		};
		for (const { name } of seeds()) runSeed(name);
	}

	/** Sends a payload to all subscribers of that field. */
	publish(field: string, payload: unknown) {
		for (const receivePayload of this.subscribers) receivePayload(field, payload);
	}

	userByEmail = (email: string): Row | undefined =>
		this.db.all("User").find((user) => user.email?.raw?.toLowerCase() === email.toLowerCase());

	/** An invitation's code contains the business: `sms-nina+anything`, or just `sms-nina` in the usual one. */
	invitationCodeFor = (name: string) => `sms-${name}${this.key && `+${this.key}`}`;

	/** Finds the first fault requested for this operation, and of this kind if one is given. Counts it as used. */
	takeFault(operation: string, kind?: Fault["kind"]): Fault | undefined {
		const index = this.faults.findIndex(
			(fault) => [operation, "*"].includes(fault.operation) && (!kind || fault.kind === kind),
		);
		const fault = this.faults[index];
		if (fault?.times === undefined) return fault;
		fault.times -= 1;
		if (fault.times <= 0) this.faults.splice(index, 1);
		return fault;
	}

	logRequest(request: Omit<LoggedRequest, "at">) {
		const variables = hideSecrets(request.variables);
		this.log.push({ at: this.now().toISOString(), ...request, variables });
		if (this.log.length > MAX_LOGGED_REQUESTS) this.log.shift();
	}
}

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
	const [, businessName] = /^[^+@]+(?:\+([^@]+))?@/.exec(email) ?? [];
	const isSampleAddress = email.toLowerCase().endsWith(`@${SAMPLE_EMAIL_DOMAIN}`);
	const sampleBusiness = isSampleAddress ? businessNamed(businessName) : undefined;
	if (sampleBusiness?.userByEmail(email)) return sampleBusiness;
	const hasJoined = (business: Business) => business.userByEmail(email)?.status === "ACTIVATED";
	return [...businesses.values()].find(hasJoined) ?? sampleBusiness;
}
