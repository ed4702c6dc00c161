import type { StoredDayQuery } from "@/utils/storage";

interface ScheduledItem {
	__typename: string;
	id: string;
	assignedUsers?: { nodes: readonly { id: string }[] };
}
interface DayData {
	scheduledItems?: { nodes: readonly ScheduledItem[] };
}

const itemsOf = ({ data }: StoredDayQuery) => (data as DayData).scheduledItems?.nodes ?? [];

const cachedTexts = new WeakMap<object, string>();
/** Caches the JSON of unchanged items: a slow phone needs half a second to serialise a whole team's day. */
function textOf(value: object): string {
	const text = cachedTexts.get(value) ?? JSON.stringify(value);
	cachedTexts.set(value, text);
	return text;
}

const ITEMS_PLACEHOLDER = "@items@";
/**
 * The copy as JSON. Its items are given as JSON already, and replace a placeholder in the text, so that they aren't
 * serialised again.
 */
function toTextWithItems(copy: StoredDayQuery, itemTexts: readonly string[]): string {
	const scheduledItems = { ...(copy.data as DayData).scheduledItems, nodes: [ITEMS_PLACEHOLDER] };
	const text = JSON.stringify({ ...copy, data: { ...copy.data, scheduledItems } });
	return text.replace(`"${ITEMS_PLACEHOLDER}"`, () => itemTexts.join());
}

/** Ranks copies: lists, then details of scheduled visits (`SchedulePrefetch`), then what the user has opened. */
function rankOfType({ name }: StoredDayQuery): number {
	if (name.startsWith("Visit")) return 2;
	return name.startsWith("SchedulePrefetch") ? 1 : 0;
}
const rank = (copy: StoredDayQuery, days: readonly string[]): number =>
	days.indexOf(copy.day) * 3 + rankOfType(copy);

/** Returns the copies as JSON, as many as fit into `maxLength` characters. `days` are in order of importance. Newer copies come first. */
export function selectCopies(
	copies: readonly StoredDayQuery[],
	days: readonly string[],
	maxLength: number,
): string[] {
	let remainingLength = maxLength;
	const plannedVisitIds = new Set<unknown>();
	const rankedCopies = [...copies].sort(
		(one, other) => rank(one, days) - rank(other, days) || other.takenAt - one.takenAt,
	);
	const selectedTexts: string[] = [];
	for (const copy of rankedCopies) {
		if (copy.name === "Visit" && plannedVisitIds.has(copy.variables.visitId)) continue;
		const items = itemsOf(copy);
		const completeText = items.length ? toTextWithItems(copy, items.map(textOf)) : textOf(copy);
		const isComplete = completeText.length <= remainingLength;
		const text = isComplete ? completeText : toTextWithFewerDetails(copy, remainingLength);
		if (text === undefined) continue;
		selectedTexts.push(text);
		remainingLength -= text.length;
		if (isComplete && copy.name === "SchedulePrefetch")
			for (const { id } of items) plannedVisitIds.add(id);
	}
	return selectedTexts;
}

/** No screen can show a part of a visit, so each is kept completely or by its id. The user's own come first. */
function toTextWithFewerDetails(copy: StoredDayQuery, maxLength: number): string | undefined {
	const items = itemsOf(copy);
	const isAssignedToUser = ({ assignedUsers }: ScheduledItem): boolean =>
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
		return toTextWithItems(copy, itemTexts);
	};
	let remainingLength = maxLength - buildText().length;
	for (const item of ownItemsFirst) {
		remainingLength -= textOf(item).length;
		if (remainingLength < 0) break;
		idsOnly.delete(item);
	}
	return idsOnly.size < items.length ? buildText() : undefined;
}
