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
/** Most of a day is the same as before, and a small phone takes half a second to write out a whole team's. */
function textOf(value: object): string {
	const text = texts.get(value) ?? JSON.stringify(value);
	texts.set(value, text);
	return text;
}

const ITEMS = "@items@";
/** A copy with these texts in the place of its items. */
function withItems(copy: DayCopy, items: readonly string[]): string {
	const scheduledItems = { ...(copy.data as Plan).scheduledItems, nodes: [ITEMS] };
	const text = JSON.stringify({ ...copy, data: { ...copy.data, scheduledItems } });
	return text.replace(`"${ITEMS}"`, () => items.join());
}

/** Lists come before what is behind them, and that before what somebody has looked at besides. */
const ORDER = /^(?:(Visit)|(SchedulePrefetch))/;
function rank(copy: DayCopy, days: readonly string[]): number {
	const [, isOpened, isDetails] = ORDER.exec(copy.name) ?? [];
	return days.indexOf(copy.day) * 3 + (isOpened ? 2 : isDetails ? 1 : 0);
}

/**
 * As many copies as there is room for, as text. `days` stand in the order in which they count; of one day the
 * newest copy comes first.
 */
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

/** Each visit is kept as a whole or only named, somebody's own ones first: no screen shows a half one. */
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
