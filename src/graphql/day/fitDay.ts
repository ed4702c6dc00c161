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
	textOf: (copy: DayCopy) => string = JSON.stringify,
): string[] {
	let left = room;
	const planned = new Set<unknown>();
	const order = [...copies].sort(
		(one, other) => rank(one, days) - rank(other, days) || other.takenAt - one.takenAt,
	);
	return order.flatMap((copy) => {
		if (copy.name === "Visit" && planned.has(copy.variables.visitId)) return [];
		const whole = textOf(copy);
		const text = whole.length <= left ? whole : withFewerDetails(copy, left);
		if (text === whole && copy.name === "SchedulePrefetch")
			for (const { id } of itemsOf(copy)) planned.add(id);
		left -= text?.length ?? 0;
		return text ?? [];
	});
}

/** Each visit is kept as a whole or only named, somebody's own ones first: no screen shows a half one. */
function withFewerDetails(copy: DayCopy, room: number): string | undefined {
	const items = itemsOf(copy);
	const isOwn = ({ assignedUsers }: Item) =>
		Number(assignedUsers?.nodes.some(({ id }) => id === copy.variables.authenticatedUserId));
	const names = new Map(items.map((item) => [item, { __typename: item.__typename, id: item.id }]));
	const text = () => {
		const nodes = items.map((item) => names.get(item) ?? item);
		const scheduledItems = { ...(copy.data as Plan).scheduledItems, nodes };
		return JSON.stringify({ ...copy, data: { ...copy.data, scheduledItems } });
	};
	let left = room - text().length;
	for (const item of [...items].sort((one, other) => isOwn(other) - isOwn(one))) {
		left -= JSON.stringify(item).length;
		if (left < 0) break;
		names.delete(item);
	}
	return names.size < items.length ? text() : undefined;
}
