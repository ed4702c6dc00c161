import type { Domain, Row } from "../../core/types";

const types = ["Visit", "Task", "Assessment", "Event"];

const touches = (item: Row, { startAt, endAt }: { startAt: string; endAt: string }) =>
	Boolean(item.startAt) && item.startAt <= endAt && (item.endAt ?? item.startAt) >= startAt;

export const query: Domain["query"] = {
	scheduledItems: ({ filter = {} }, { db }) => {
		const wanted = filter?.scheduleItemType;
		const people: string[] | undefined = filter?.assignedTo;
		const range = filter?.occursWithin;
		return types
			.filter((type) => !wanted || type.toUpperCase() === wanted)
			.flatMap((type) => db.all(type))
			.filter((item) => !range || touches(item, range))
			.filter((item) => !people || item.assignedUserIds?.some((id: string) => people.includes(id)))
			.sort((a, b) => String(a.startAt).localeCompare(String(b.startAt)));
	},
};

/** Everybody who looks at a schedule hears which stretch of it changed. */
export const onChange: Domain["onChange"] = ({ record, before }, business) => {
	if (!types.includes(record.__typename)) return;
	const versions = before ? [before, record] : [record];
	const starts = versions.flatMap((item) => item.startAt ?? []).sort();
	const ends = versions.flatMap((item) => item.endAt ?? item.startAt ?? []).sort();
	business.publish("scheduleDidChange", {
		startAt: starts[0] ?? null,
		endAt: ends.at(-1) ?? null,
		includesUnscheduled: versions.some((item) => !item.startAt),
	});
};
