export { type NewVisit, useVisitCreate, VISIT_CREATE } from "./useVisitCreate";
export {
	isOnDayOf,
	isPlannedAs,
	isVisitFrom,
	readVisitsOfJob,
	type StoredVisit,
} from "./visitsOfJob";
