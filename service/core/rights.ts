import type { Context, Fields, Row } from "./types";

/** The right needed to read each type of record. All other types are visible to every user of the business. */
const subjects: Record<string, string> = {
	Client: "clients",
	Property: "clients",
	Request: "workRequests",
	Quote: "quotes",
	Job: "jobs",
	Invoice: "invoices",
	Visit: "scheduledItems",
	Task: "scheduledItems",
	Assessment: "scheduledItems",
};

const unreadable = new WeakMap<Fields[], Set<string>>();

/** The subjects that a user may not read. They are cached for each set of permissions, since lists are long. */
function closedTo({ permissions }: Row): Set<string> {
	const known = unreadable.get(permissions);
	if (known) return known;
	const closed = permissions.filter(({ read }: Fields) => !read).map(({ name }: Fields) => name);
	const found = new Set<string>(closed);
	unreadable.set(permissions, found);
	return found;
}

const isClosed = (subject: string | undefined, { me }: Context): boolean =>
	Boolean(subject && me?.permissions) && closedTo(me).has(subject as string);

/** Whether the caller may read a value. Names within a readable record aren't hidden. */
export const mayRead = (value: unknown, context: Context): boolean =>
	!isClosed(subjects[(value as Row | null | undefined)?.__typename ?? ""], context);

/** Removes the rows that the caller may not read. */
export const readable = (rows: unknown[], context: Context): unknown[] =>
	context.me?.permissions && closedTo(context.me).size
		? rows.filter((row) => mayRead(row, context))
		: rows;

/** Whether a field is an amount that the caller may not know. */
export const isHiddenAmount = (type: string, returns: string, context: Context): boolean =>
	returns === "Float" &&
	/^(Client|Quote|Job|Invoice|\w*LineItem)$/.test(type) &&
	isClosed("pricing", context);
