import { createHash } from "node:crypto";
import type { Fields, Row } from "./types";

export const encodeId = (number: number | string) => Buffer.from(String(number)).toString("base64");
export const decodeId = (id: string) => Buffer.from(id, "base64").toString();

/** The map's value for the key, created if it is missing. */
export function getOrCreate<Key, Value>(
	map: Map<Key, Value>,
	key: Key,
	createValue: () => Value,
): Value {
	const existingValue = map.get(key);
	if (existingValue !== undefined) return existingValue;
	const newValue = createValue();
	map.set(key, newValue);
	return newValue;
}

const ids = new Map<string, string>();

/** A sample record's id is derived from its name, so that it never changes and other records can refer to it. */
export const idOf = (typename: string, name: string | number) =>
	getOrCreate(ids, `${typename}:${name}`, () => {
		const hash = createHash("sha1").update(`${typename}:${name}`).digest();
		return encodeId(10 ** 12 + (hash.readUIntBE(0, 6) % 9e12));
	});

export interface Change {
	kind: "created" | "updated" | "removed";
	record: Row;
	recordBefore?: Row;
	/** The user who made the change. It is missing for clients, who have no user. */
	changedBy?: Row;
}

/** Types of the sample records. An empty business has them too, though without records. */
const sampleTypes = new Set<string>();

/** All records of one business, in memory. */
export class Records {
	private byId = new Map<string, Row>();
	private byType = new Map<string, Row[]>();
	/** Records by type, field and value. A type's indexes are deleted when one of its records changes. */
	private indexes = new Map<string, Map<string, Map<unknown, Row[]>>>();
	/** Shared by all businesses, so that no id is used again after a reset. */
	private static lastId = 900_000_000;
	/** Called for every change after the sample records were created. */
	onChange: (change: Change) => void = () => {};
	private user?: Row;

	/**
	 * The same records, for changes by this user. The prototype shares them, so methods may change these maps, but never
	 * replace one.
	 */
	forUser(user: Row): Records {
		return Object.assign(Object.create(this), { user });
	}

	/** The records of a type, oldest first. */
	all(typename: string): Row[] {
		return getOrCreate(this.byType, typename, () => []);
	}

	/** Makes a type known that has no sample records, so that a query for it finds none instead of failing. */
	declareType(typename: string) {
		this.all(typename);
	}

	has = (typename: string) => this.byType.has(typename) || sampleTypes.has(typename);

	/** Ends the creation of the sample records. */
	endSeed(onChange: (change: Change) => void) {
		for (const typename of this.byType.keys()) sampleTypes.add(typename);
		this.onChange = onChange;
	}

	/** An arrow function, so that it can be passed on: `ids.map(db.get)`. */
	get = (id: string | null | undefined): Row | undefined => (id ? this.byId.get(id) : undefined);

	/** The record, or an error that the app gets if there is none with that id and type. */
	getOrThrow(typename: string, id: string): Row {
		const record = this.byId.get(id);
		if (record?.__typename !== typename) throw new Error(`${typename} not found`);
		return record;
	}

	/**
	 * Records whose field is the value, or a list that contains it. Indexed, so that it is fast in a large
	 * business.
	 */
	where(typename: string, field: string, value: unknown): Row[] {
		const indexesOfType = getOrCreate(this.indexes, typename, () => new Map());
		const index = getOrCreate(indexesOfType, field, () => this.createIndex(typename, field));
		return index.get(value) ?? [];
	}

	private createIndex(typename: string, field: string): Map<unknown, Row[]> {
		const index = new Map<unknown, Row[]>();
		for (const record of this.byType.get(typename) ?? []) {
			const values = [record[field]].flat();
			for (const value of values) getOrCreate(index, value, () => []).push(record);
		}
		return index;
	}

	private nextId(): string {
		Records.lastId += 1;
		return encodeId(Records.lastId);
	}

	/** `seedName` gives a constant id; without it the record gets the next free id. */
	create(typename: string, fields: Fields, seedName?: string | number): Row {
		const newId = () => (seedName === undefined ? this.nextId() : idOf(typename, seedName));
		const id = fields.id ?? newId();
		if (this.byId.has(id)) throw new Error(`Two records share the id of ${typename} ${seedName}`);
		const record: Row = { ...fields, __typename: typename, id };
		this.byId.set(id, record);
		this.all(typename).push(record);
		this.indexes.delete(typename);
		this.onChange({ kind: "created", record, changedBy: this.user });
		return record;
	}

	/** Changes the given fields only; one that is undefined stays as it is. */
	update(record: Row, changes: Fields): Row {
		const recordBefore = { ...record };
		for (const [key, value] of Object.entries(changes))
			if (value !== undefined && key !== "id" && key !== "__typename") record[key] = value;
		this.indexes.delete(record.__typename);
		this.onChange({ kind: "updated", record, recordBefore, changedBy: this.user });
		return record;
	}

	remove(record: Row): Row {
		this.byId.delete(record.id);
		const recordsOfType = this.all(record.__typename);
		const index = recordsOfType.indexOf(record);
		if (index >= 0) recordsOfType.splice(index, 1);
		this.indexes.delete(record.__typename);
		this.onChange({ kind: "removed", record, changedBy: this.user });
		return record;
	}
}
