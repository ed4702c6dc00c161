import type { ApolloCache, Reference } from "@apollo/client";
import { DayEntryFragment, TrackedVisitFragment } from "../documents/timeSheets";
import type {
	DayEntryFragment as DayEntry,
	TrackedVisitFragment as Visit,
} from "../documents/timeSheets.generated";

/** The fields of a visit that the cache holds. */
export type KnownVisit = Partial<Omit<Visit, "client">> & { client?: Partial<Visit["client"]> };

/** An entry as mutations return it, with fewer fields of its visit than the day's list needs. */
export type ReturnedEntry = Omit<DayEntry, "visit" | "job"> & {
	visit: (Pick<Visit, "id"> & KnownVisit) | null;
};

export const readVisit = (cache: ApolloCache, visitId: string): KnownVisit | undefined =>
	(cache.readFragment({
		id: `Visit:${visitId}`,
		fragment: TrackedVisitFragment,
		fragmentName: "TrackedVisit",
		returnPartialData: true,
		optimistic: true,
	}) as KnownVisit | null) ?? undefined;

/** Writes an entry with all fields that the day's list needs. Otherwise the whole list would be incomplete. */
export function writeTimeSheetEntry(
	cache: ApolloCache,
	entry: ReturnedEntry,
	rememberedVisit?: KnownVisit,
): Reference {
	const entryFragment = {
		fragment: DayEntryFragment,
		fragmentName: "DayEntry",
		variables: { canViewJobs: true },
	};
	const cachedEntry = cache.readFragment({
		...entryFragment,
		id: `TimeSheetEntry:${entry.id}`,
		returnPartialData: true,
		optimistic: true,
	}) as Partial<DayEntry> | null;
	const { __typename: _, ...returnedFields } = entry as ReturnedEntry & { __typename?: string };
	const { title, client } = cachedEntry?.job ?? {};
	const isJobCached = title !== undefined && client?.name !== undefined;
	const data = {
		...returnedFields,
		__typename: "TimeSheetEntry",
		// The result only contains the job's id, so a job that isn't in the cache is left out.
		job: isJobCached ? cachedEntry?.job : null,
		visit: entry.visit && completeVisit(cache, entry.visit, rememberedVisit),
	};
	const ref = cache.writeFragment({ ...entryFragment, data: data as DayEntry }) as Reference;
	// Apollo reapplies optimistic responses when data arrives below them. If both are equal by then, it notices no
	// change, and screens would keep the earlier optimistic values.
	if (entry.visit)
		cache.modify({
			id: `Visit:${entry.visit.id}`,
			optimistic: true,
			fields: (_, { INVALIDATE }) => INVALIDATE,
		});
	return ref;
}

/** Completes a returned visit with what the phone knows of it. */
function completeVisit(
	cache: ApolloCache,
	visit: NonNullable<ReturnedEntry["visit"]>,
	rememberedVisit?: KnownVisit,
): Visit {
	const cachedVisit = readVisit(cache, visit.id);
	const defaults = { title: null, startAt: null, endAt: null, completedAt: null };
	return {
		__typename: "Visit",
		...defaults,
		isComplete: false,
		allDay: false,
		...rememberedVisit,
		...cachedVisit,
		...visit,
		client: {
			__typename: "Client",
			id: "",
			name: "",
			firstName: null,
			...rememberedVisit?.client,
			...cachedVisit?.client,
			...visit.client,
		},
	} as Visit;
}
