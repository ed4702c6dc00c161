import type { StoredDayQuery } from "@/utils/storage";

interface Item {
	__typename: string;
	id: string;
	assignedUsers?: { nodes: readonly { id: string }[] };
}
interface Plan {
	scheduledItems?: { nodes: readonly Item[] };
}

const itemsOf = ({ data }: StoredDayQuery) => (data as Plan).scheduledItems?.nodes ?? [];

const cachedTexts = new WeakMap<object, string>();
/** Caches the JSON of unchanged items: a slow phone needs half a second to serialise a whole team's day. */
function textOf(value: object): string {
	const text = cachedTexts.get(value) ?? JSON.stringify(value);
	cachedTexts.set(value, text);
	return text;
}

const ITEMS_PLACEHOLDER = "@items@";
/** The copy as JSON, with these texts as its items. */
function withItems(copy: StoredDayQuery, items: readonly string[]): string {
	const scheduledItems = { ...(copy.data as Plan).scheduledItems, nodes: [ITEMS_PLACEHOLDER] };
	const text = JSON.stringify({ ...copy, data: { ...copy.data, scheduledItems } });
	return text.replace(`"${ITEMS_PLACEHOLDER}"`, () => items.join());
}

/** Ranks copies: lists, then details of scheduled visits (`SchedulePrefetch`), then what the user has opened. */
function rankOfType({ name }: StoredDayQuery): number {
	if (name.startsWith("Visit")) return 2;
	return name.startsWith("SchedulePrefetch") ? 1 : 0;
}
const rank = (copy: StoredDayQuery, days: readonly string[]): number =>
	days.indexOf(copy.day) * 3 + rankOfType(copy);

/** Returns the copies that fit into `room`, as JSON. `days` are in order of importance. Newer copies come first. */
export function selectCopies(
	copies: readonly StoredDayQuery[],
	days: readonly string[],
	room: number,
): string[] {
	let remainingRoom = room;
	const plannedVisitIds = new Set<unknown>();
	const rankedCopies = [...copies].sort(
		(one, other) => rank(one, days) - rank(other, days) || other.takenAt - one.takenAt,
	);
	return rankedCopies.flatMap((copy) => {
		if (copy.name === "Visit" && plannedVisitIds.has(copy.variables.visitId)) return [];
		const items = itemsOf(copy);
		const completeText = items.length ? withItems(copy, items.map(textOf)) : textOf(copy);
		const text =
			completeText.length <= remainingRoom ? completeText : withFewerDetails(copy, remainingRoom);
		if (text === completeText && copy.name === "SchedulePrefetch")
			for (const { id } of items) plannedVisitIds.add(id);
		remainingRoom -= text?.length ?? 0;
		return text ?? [];
	});
}

/** No screen can show a part of a visit, so each is kept completely or by its id. The user's own come first. */
function withFewerDetails(copy: StoredDayQuery, room: number): string | undefined {
	const items = itemsOf(copy);
	const isAssignedToUser = ({ assignedUsers }: Item): boolean =>
		assignedUsers?.nodes.some(({ id }) => id === copy.variables.authenticatedUserId) ?? false;
	const ownItemsFirst = [
		...items.filter(isAssignedToUser),
		...items.filter((item) => !isAssignedToUser(item)),
	];
	const idsOnly = new Map(
		items.map((item) => [item, JSON.stringify({ __typename: item.__typename, id: item.id })]),
	);
	const buildText = () => {
		const itemTexts = items.map((item) => idsOnly.get(item) ?? textOf(item));
		return withItems(copy, itemTexts);
	};
	let remainingRoom = room - buildText().length;
	for (const item of ownItemsFirst) {
		remainingRoom -= textOf(item).length;
		if (remainingRoom < 0) break;
		idsOnly.delete(item);
	}
	return idsOnly.size < items.length ? buildText() : undefined;
}
