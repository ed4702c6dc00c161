import type { Business } from "./business";
import type { Change, Records } from "./records";
import type { Claims } from "./tokens";

/** A record is a plain object; the schema says which of its fields can be asked for. */
// biome-ignore lint/suspicious/noExplicitAny: the schema checks what goes in and out.
export type Fields = Record<string, any>;
export type Row = Fields & { __typename: string; id: string };

export interface Context {
	business: Business;
	/** The records of the caller's business. */
	db: Records;
	/** The signed-in user. */
	me: Row;
	claims: Claims;
	/** The business's own time, which a test may hold still. */
	now: Date;
	headers: Record<string, string>;
	/** User errors that a test asked for: mutations answer them and do nothing. */
	refusal?: Fields[];
}

type Awaitable<T> = T | Promise<T>;
export type RootField = (args: Fields, context: Context) => Awaitable<unknown>;
export type TypeField = (record: Row, args: Fields, context: Context) => unknown;

export interface RestCall {
	body: Fields;
	query: URLSearchParams;
	params: Record<string, string>;
	/** What was sent when it isn't JSON. */
	raw?: Buffer;
	headers: Record<string, string>;
	/** The token of either header, if any; `Context` is there when it is a valid one. */
	token?: string;
	context?: Context;
}
export type RestPath = (call: RestCall) => Awaitable<unknown>;

/** What a feature's `domain.ts` may export. */
export interface Domain {
	query?: Record<string, RootField>;
	mutation?: Record<string, RootField>;
	/** What a subscriber gets of published news; null when it isn't for them. */
	subscription?: Record<string, (news: Fields, args: Fields, context: Context) => unknown>;
	/** News that a subscriber gets as soon as he listens. */
	greeting?: Record<string, (args: Fields) => unknown>;
	/** Runs after every change of a record, seeds aside. */
	onChange?: (change: Change, business: Business) => void;
	/** Fields worked out instead of stored: `{ Client: { balance: (client) => … } }`. */
	fields?: Record<string, Record<string, TypeField>>;
	/** Whether a record passes: `{ Visit: { occursWithin: (visit, range) => … } }`. */
	filters?: Record<
		string,
		Record<string, (record: Row, value: Fields[string], c: Context) => boolean>
	>;
	/** What a sort key compares: `{ Client: { LAST_NAME: (client) => client.lastName } }`. */
	sorts?: Record<string, Record<string, (record: Row, c: Context) => string | number>>;
	/** The text that a search looks through: `{ Client: (client) => client.name }`. */
	search?: Record<string, (record: Row, c: Context) => string>;
	/** `{ "POST /tokens": ({ body }) => … }` */
	rest?: Record<string, RestPath>;
	/** Root fields that answer without a signed-in user; they find their business themselves. */
	open?: string[];
}

interface SeedOptions {
	now: Date;
	large: boolean;
	business: Business;
}
/** What a feature's `seed.ts` exports; `needs` names features whose seed runs before. */
export interface Seed {
	seed(db: Records, options: SeedOptions): void;
	needs?: string[];
}
