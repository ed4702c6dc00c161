interface Dated {
	startAt?: string | null;
}

interface VisitGroups<Visit> {
	late?: readonly Visit[];
	today?: readonly Visit[];
	unscheduled?: readonly Visit[];
	upcoming?: readonly Visit[];
	complete?: readonly Visit[];
}

/** As text they compare like the instants that they are. A phone's `localeCompare` takes seconds for a thousand. */
const byDate = (one: Dated, other: Dated) => {
	const [first, second] = [one.startAt ?? "", other.startAt ?? ""];
	return first < second ? -1 : Number(first > second);
};

/** What needs somebody's attention comes first; within a group the days follow each other, also once moved. */
export const sortJobVisits = <Visit extends Dated>({
	late = [],
	today = [],
	unscheduled = [],
	upcoming = [],
	complete = [],
}: VisitGroups<Visit>): Visit[] =>
	[late, today, unscheduled, upcoming, complete].flatMap((group) => [...group].sort(byDate));
