/**
 * Stands in for the package "@wry/trie", which finds the one thing that belongs to a list of keys; what is an
 * object among them it holds weakly. The cache has several such lists for each record, and most of their keys
 * lead to one further key: here that needs no collection.
 */
class Place {
	data = undefined;
	/** By object. */
	weak = undefined;
	/** By any other key: nothing, one place, or a Map. */
	strong = undefined;
	constructor(key) {
		this.key = key;
	}
}

/** What belongs to a list of keys, unless somebody says otherwise. An empty `{}` has room to spare. */
class Thing {}

const isObject = (key) => typeof key === "function" || (typeof key === "object" && key !== null);

function find({ weak, strong }, key, isWeak) {
	if (isWeak) return weak?.get(key);
	if (strong instanceof Map) return strong.get(key);
	return strong && Object.is(strong.key, key) ? strong : undefined;
}

function add(place, key, isWeak) {
	const next = new Place(isWeak ? undefined : key);
	if (isWeak) {
		place.weak ??= new WeakMap();
		place.weak.set(key, next);
	} else if (place.strong instanceof Map) place.strong.set(key, next);
	else if (place.strong)
		place.strong = new Map([place.strong, next].map((each) => [each.key, each]));
	else place.strong = next;
	return next;
}

export class Trie {
	start = new Place();
	constructor(isWeak = true, makeData = () => new Thing()) {
		this.isWeak = isWeak;
		this.makeData = makeData;
	}
	lookup(...keys) {
		return this.lookupArray(keys);
	}
	lookupArray(keys) {
		let place = this.start;
		for (let at = 0; at < keys.length; at++) {
			const key = keys[at];
			const isWeak = this.isWeak && isObject(key);
			place = find(place, key, isWeak) ?? add(place, key, isWeak);
		}
		place.data ??= this.makeData([...keys]);
		return place.data;
	}
	peek(...keys) {
		return this.peekArray(keys);
	}
	peekArray(keys) {
		let place = this.start;
		for (let at = 0; place && at < keys.length; at++)
			place = find(place, keys[at], this.isWeak && isObject(keys[at]));
		return place?.data;
	}
	remove(...keys) {
		return this.removeArray(keys);
	}
	removeArray([...keys], place = this.start) {
		if (!keys.length) {
			const { data } = place;
			place.data = undefined;
			return data;
		}
		const key = keys.shift();
		const isWeak = this.isWeak && isObject(key);
		const next = find(place, key, isWeak);
		const data = next && this.removeArray(keys, next);
		if (!next || next.data || next.weak || next.strong) return data;
		if (isWeak) place.weak.delete(key);
		else if (place.strong === next) place.strong = undefined;
		else {
			place.strong.delete(key);
			if (!place.strong.size) place.strong = undefined;
		}
		return data;
	}
}
