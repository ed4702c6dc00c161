interface VisitGroups<Visit> {
	late?: readonly Visit[];
	today?: readonly Visit[];
	unscheduled?: readonly Visit[];
	upcoming?: readonly Visit[];
	complete?: readonly Visit[];
}

/** What needs somebody's attention comes first; within a group the service's order stays. */
export const sortJobVisits = <Visit>({
	late = [],
	today = [],
	unscheduled = [],
	upcoming = [],
	complete = [],
}: VisitGroups<Visit>): Visit[] => [...late, ...today, ...unscheduled, ...upcoming, ...complete];
