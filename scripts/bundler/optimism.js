import { StrongCache } from "@wry/caches";
import { Slot } from "@wry/context";
import { Trie } from "@wry/trie";

export { Slot };

/**
 * Stands in for the package "optimism", with which the cache remembers what it has read until something in it
 * changes. That one holds three collections for each remembered part and one for each field, nearly all with a
 * single member: a list of a thousand rows had 16,000 of them. Here a single member stands by itself.
 * With the library's own a slow phone stands still for 2.0 to 2.9 seconds over the day of a large business, with
 * this for 0.9 to 1.5; its `resultCaching: false` takes twice the work.
 *
 * - `users`: the remembered parts that were made of this one, or of this field: nothing, one, a pair or a Set
 * - `uses`: what this part was made of; it knows this part as a user
 * - `isStale`: it has to be made again when it is next asked for. Then all its users are stale as well
 */
const isIn = (users, user) =>
	users === user ||
	(Array.isArray(users) ? users.includes(user) : users instanceof Set && users.has(user));
const listOf = (users) => (users instanceof Part ? [users] : [...(users ?? [])]);

function withUser(users, user) {
	if (!users) return user;
	if (users instanceof Set) return users.add(user);
	return users instanceof Part ? [users, user] : new Set([...users, user]);
}

function withoutUser(users, user) {
	if (users === user) return;
	if (Array.isArray(users) && users.includes(user)) return users.find((other) => other !== user);
	if (users instanceof Set) users.delete(user);
	return users;
}

class Part {
	value = undefined;
	users = undefined;
	uses = undefined;
	isStale = true;
	isRunning = false;
	/** Something that it has used already went stale while it was still being made. */
	wasOvertaken = false;
	constructor(home, key) {
		this.home = home;
		this.key = key;
	}
}

/** What is being made just now. */
let maker;

function use(used) {
	if (!maker || isIn(used.users, maker)) return;
	used.users = withUser(used.users, maker);
	maker.uses.push(used);
	if (used.isStale) maker.wasOvertaken = true;
}

function letGo(part) {
	for (const used of part.uses ?? []) used.users = withoutUser(used.users, part);
	part.uses = undefined;
}

function outdate(part) {
	if (part.isRunning) part.wasOvertaken = true;
	if (part.isStale) return;
	part.isStale = true;
	for (const user of listOf(part.users)) outdate(user);
}

/** A part that its cache has dropped hears of no change any more: whoever used it has to ask anew. */
function drop(part) {
	outdate(part);
	for (const user of listOf(part.users)) outdate(user);
	if (part.isRunning) return;
	letGo(part);
	part.users = part.value = undefined;
}

function make(part, work) {
	if (part.isRunning) throw new Error("already recomputing");
	letGo(part);
	const before = maker;
	maker = part;
	part.uses = [];
	part.isRunning = true;
	part.wasOvertaken = false;
	try {
		part.value = work();
		part.isStale = part.wasOvertaken;
	} finally {
		part.isRunning = false;
		maker = before;
		// A growing list has room to spare, which most would keep forever.
		part.uses = part.uses.slice();
	}
}

let keys;
export function defaultMakeCacheKey(...args) {
	keys ??= new Trie(true);
	return keys.lookupArray(args);
}

const filled = new Set();

/** A function that remembers its results. Without a key it is simply called. */
export function wrap(
	work,
	{ max = 2 ** 16, keyArgs, makeCacheKey = defaultMakeCacheKey, cache: Cache = StrongCache } = {},
) {
	const cache = typeof Cache === "function" ? new Cache(max, drop) : Cache;
	const find = (args) => {
		const key = makeCacheKey(...args);
		return key && cache.get(key);
	};
	const remembering = (...args) => {
		const key = makeCacheKey(...(keyArgs ? keyArgs(...args) : args));
		if (key === undefined) return work(...args);
		let part = cache.get(key);
		if (!part) {
			part = new Part(cache, key);
			cache.set(key, part);
		}
		if (part.isStale) make(part, () => work(...args));
		use(part);
		const { value } = part;
		filled.add(cache);
		// Not in the middle of something larger, which may still need what would be dropped.
		if (!maker) {
			for (const each of filled) each.clean();
			filled.clear();
		}
		return value;
	};
	return Object.defineProperty(
		Object.assign(remembering, {
			options: { max, keyArgs, makeCacheKey, cache },
			peek(...args) {
				const part = find(args);
				if (!part || part.isStale) return;
				use(part);
				return part.value;
			},
			dirty(...args) {
				const part = find(args);
				if (part) outdate(part);
			},
			forget(...args) {
				const key = makeCacheKey(...args);
				return key ? cache.delete(key) : false;
			},
		}),
		"size",
		{ get: () => cache.size },
	);
}

/** By name, who has read a record's fields. */
function Fields() {}
Fields.prototype = Object.create(null);

/**
 * A function to call for each field that is read; its `dirty` tells that the field has changed. Both take the
 * field's name after its record: a text made of the two for each would take more room than what is noted.
 */
export function dep() {
	const records = new Map();
	const depend = (record, name = "") => {
		if (!maker) return;
		let fields = records.get(record);
		if (!fields) {
			fields = new Fields();
			records.set(record, fields);
		}
		fields[name] ??= { users: undefined };
		use(fields[name]);
	};
	depend.dirty = (record, how, name = "") => {
		const fields = records.get(record);
		const field = fields?.[name];
		if (!field) return;
		for (const part of listOf(field.users)) {
			if (how === "forget") part.home.delete(part.key);
			else outdate(part);
		}
		fields[name] = undefined;
		// A record that is gone, or something that has no fields.
		const isLast = how === "forget" || !name;
		if (isLast && !Object.values(fields).some(Boolean)) records.delete(record);
	};
	return depend;
}
