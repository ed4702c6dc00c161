import { businessNamed, businessOfEmail, type Settings } from "./business";
import { HttpError } from "./errors";
import type { Fault } from "./faults";
import type { Fields } from "./types";

/** A business by its name, or by the e-mail address of somebody who signs in to it. */
function findBusiness(nameOrEmail = "") {
	const isEmail = nameOrEmail.includes("@");
	const business = isEmail ? businessOfEmail(nameOrEmail) : businessNamed(nameOrEmail);
	if (!business)
		throw new HttpError(404, { error: `${nameOrEmail} can't sign in to any business` });
	return business;
}

/** User errors as responses have them. A test may give the path as a text. */
const userErrorsWithPaths = (userErrors?: Fields[]) =>
	userErrors?.map(({ path, ...error }) => ({ ...error, path: [path ?? []].flat() }));

/** The control requests by which a test changes its own business; README.md lists them. */
export const controlRequests: Record<string, (body: Fields) => unknown> = {
	reset: ({ business: businessName, ...settings }) => {
		const business = findBusiness(businessName);
		for (const socket of business.sockets) socket.terminate();
		business.reset(settings as Settings);
		return {};
	},
	/** Changes settings without touching the records. */
	set: ({ business: businessName, ...settings }) =>
		Object.assign(findBusiness(businessName).settings, settings),
	fail: ({ business: businessName, ...fault }) => {
		const userErrors = userErrorsWithPaths(fault.userErrors);
		findBusiness(businessName).faults.push({ ...fault, userErrors } as Fault);
		return {};
	},
	heal: ({ business: businessName }) => {
		findBusiness(businessName).faults = [];
		return {};
	},
	"drop-sockets": ({ business: businessName }) => {
		const { sockets } = findBusiness(businessName);
		// Terminated sockets leave the set.
		const dropped = sockets.size;
		for (const socket of sockets) socket.terminate();
		return { dropped };
	},
	log: ({ business: businessName, operation }) =>
		findBusiness(businessName).log.filter(
			(request) => !operation || request.operation === operation,
		),
	records: ({ business: businessName, type, id }) => {
		const { db } = findBusiness(businessName);
		return id ? (db.get(id) ?? null) : db.all(type);
	},
	create: ({ business: businessName, type, fields, name: seedName }) =>
		findBusiness(businessName).db.create(type, fields, seedName),
	update: ({ business: businessName, id, fields }) => {
		const { db } = findBusiness(businessName);
		const record = db.get(id);
		if (!record) throw new HttpError(404, { error: "no such record" });
		return db.update(record, fields);
	},
	remove: ({ business: businessName, id }) => {
		const { db } = findBusiness(businessName);
		const record = db.get(id);
		return record ? db.remove(record) : null;
	},
};
