import type { DayCopy } from "@/utils/storage";

interface Item {
	__typename: string;
	id: string;
	assignedUsers?: { nodes: readonly { id: string }[] };
}
interface Plan {
	scheduledItems?: { nodes: readonly Item[] };
}

const itemsOf = ({ data }: DayCopy) => (data as Plan).scheduledItems?.nodes ?? [];

const texts = new WeakMap<object, string>();
/** Caches the JSON of unchanged items: a slow phone needs half a second to serialise a whole team's day. */
function textOf(value: object): string {
	const text = texts.get(value) ?? JSON.stringify(value);
	texts.set(value, text);
	return text;
}

const ITEMS = "@items@";
/** The copy as JSON, with these texts as its items. */
function withItems(copy: DayCopy, items: readonly string[]): string {
	const scheduledItems = { ...(copy.data as Plan).scheduledItems, nodes: [ITEMS] };
	const text = JSON.stringify({ ...copy, data: { ...copy.data, scheduledItems } });
	return text.replace(`"${ITEMS}"`, () => items.join());
}

/** Ranks copies: lists, then details of scheduled visits (`SchedulePrefetch`), then what the user has opened. */
const ORDER = /^(?:(Visit)|(SchedulePrefetch))/;
function rank(copy: DayCopy, days: readonly string[]): number {
	const [, isOpened, isDetails] = ORDER.exec(copy.name) ?? [];
	return days.indexOf(copy.day) * 3 + (isOpened ? 2 : isDetails ? 1 : 0);
}

/** Returns the copies that fit into `room`, as JSON. `days` are in order of importance. Newer copies come first. */
export function fitDay(
	copies: readonly DayCopy[],
	days: readonly string[],
	room: number,
): string[] {
	let left = room;
	const planned = new Set<unknown>();
	const order = [...copies].sort(
		(one, other) => rank(one, days) - rank(other, days) || other.takenAt - one.takenAt,
	);
	return order.flatMap((copy) => {
		if (copy.name === "Visit" && planned.has(copy.variables.visitId)) return [];
		const items = itemsOf(copy);
		const whole = items.length ? withItems(copy, items.map(textOf)) : textOf(copy);
		const text = whole.length <= left ? whole : withFewerDetails(copy, left);
		if (text === whole && copy.name === "SchedulePrefetch")
			for (const { id } of items) planned.add(id);
		left -= text?.length ?? 0;
		return text ?? [];
	});
}

/** No screen can show a part of a visit, so each is kept completely or by its id. The user's own come first. */
function withFewerDetails(copy: DayCopy, room: number): string | undefined {
	const items = itemsOf(copy);
	const isOwn = ({ assignedUsers }: Item) =>
		Number(assignedUsers?.nodes.some(({ id }) => id === copy.variables.authenticatedUserId));
	const names = new Map(
		items.map((item) => [item, JSON.stringify({ __typename: item.__typename, id: item.id })]),
	);
	const text = () => {
		const kept = items.map((item) => names.get(item) ?? textOf(item));
		return withItems(copy, kept);
	};
	let left = room - text().length;
	for (const item of [...items].sort((one, other) => isOwn(other) - isOwn(one))) {
		left -= textOf(item).length;
		if (left < 0) break;
		names.delete(item);
	}
	return names.size < items.length ? text() : undefined;
}
