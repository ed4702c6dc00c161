import { businessOfEmail, type Fault, businessNamed as named, type Settings } from "./business";
import { HttpError } from "./errors";
import type { Fields } from "./types";

/** A business by its name, or by the e-mail address of somebody who signs in to it. */
function business(name?: string) {
	const found = name?.includes("@") ? businessOfEmail(name) : named(name);
	if (!found) throw new HttpError(404, { error: `${name} can't sign in to any business` });
	return found;
}

/** The control requests by which a test changes its own business; README.md lists them. */
export const controlRequests: Record<string, (body: Fields) => unknown> = {
	reset: ({ business: key, ...settings }) => {
		const at = business(key);
		for (const socket of at.sockets) socket.terminate();
		at.reset(settings as Settings);
		return {};
	},
	/** Changes settings without touching the records. */
	set: ({ business: key, ...settings }) => Object.assign(business(key).settings, settings),
	fail: ({ business: key, ...wish }) => {
		// A path given as a string becomes a list, as in `UserError`. Otherwise the requested fault itself would fail.
		const userErrors = (wish.userErrors as Fields[] | undefined)?.map(({ path, ...error }) => ({
			...error,
			path: [path ?? []].flat(),
		}));
		business(key).faults.push({ ...wish, userErrors } as Fault);
		return {};
	},
	heal: ({ business: key }) => {
		business(key).faults = [];
		return {};
	},
	"drop-sockets": ({ business: key }) => {
		const { sockets } = business(key);
		const dropped = sockets.size;
		for (const socket of sockets) socket.terminate();
		return { dropped };
	},
	log: ({ business: key, operation }) =>
		business(key).log.filter((entry) => !operation || entry.operation === operation),
	records: ({ business: key, type, id }) =>
		id ? (business(key).db.get(id) ?? null) : business(key).db.all(type),
	create: ({ business: key, type, fields, name }) => business(key).db.create(type, fields, name),
	update: ({ business: key, id, fields }) => {
		const { db } = business(key);
		const record = db.get(id);
		if (!record) throw new HttpError(404, { error: "no such record" });
		return db.update(record, fields);
	},
	remove: ({ business: key, id }) => {
		const { db } = business(key);
		const record = db.get(id);
		return record ? db.remove(record) : null;
	},
};
