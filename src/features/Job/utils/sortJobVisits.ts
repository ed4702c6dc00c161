interface ScheduledRecord {
	startAt?: string | null;
}

interface VisitGroups<Visit> {
	late?: readonly Visit[];
	today?: readonly Visit[];
	unscheduled?: readonly Visit[];
	upcoming?: readonly Visit[];
	complete?: readonly Visit[];
}

/** ISO dates sort correctly as text. `localeCompare` would take seconds for a thousand visits on a phone. */
export const compareStartDates = (one: ScheduledRecord, other: ScheduledRecord) => {
	const firstStart = one.startAt ?? "";
	const secondStart = other.startAt ?? "";
	if (firstStart === secondStart) return 0;
	return firstStart < secondStart ? -1 : 1;
};

/** Sorts visits that need attention first, and each group by date, also after a visit was moved. */
export const sortJobVisits = <Visit extends ScheduledRecord>({
	late = [],
	today = [],
	unscheduled = [],
	upcoming = [],
	complete = [],
}: VisitGroups<Visit>): Visit[] =>
	[late, today, unscheduled, upcoming, complete].flatMap((group) =>
		[...group].sort(compareStartDates),
	);
