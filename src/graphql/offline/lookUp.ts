import { ApolloLink, type DocumentNode, gql } from "@apollo/client";
import { addTypenameToDocument, print } from "@apollo/client/utilities";
import { startOfDay } from "date-fns";
import { parse } from "graphql";
import { map, type Observable } from "rxjs";
import { encodedId } from "@/utils/encodedId";
import { toOutgoingDate, toPresentableDate } from "@/utils/format";
import type { Owner } from "@/utils/storage";
import { NoteFragment } from "../documents/notes";
import { TIMESHEET_ENTRIES_QUERY } from "../documents/timeSheets";
import type { TimeSheetEntriesQuery } from "../documents/timeSheets.generated";
import { answeredNotes } from "./answeredNotes";
import { type OfflineContext, offlineContextOf } from "./objectTypes";
import type { WriteContext } from "./operationContext";

type Entry = TimeSheetEntriesQuery["timeSheetEntries"]["nodes"][number];
type Variables = Record<string, string>;

interface LookUp {
	query: DocumentNode;
	variables: Record<string, unknown>;
	/** The write's answer, made from what the service has; nothing when it lacks the write. */
	find(data: never): object | undefined;
}

/**
 * Whether the service may already have a write, so that sending it again could double it. Completing and
 * reopening a visit may be repeated; there the look only tells a service that is down from one that
 * refuses this write.
 */
export function needsLookUp({ sentAt, objectType, isRefusal }: WriteContext): boolean {
	return sentAt !== undefined && (!/^Visit/.test(String(objectType)) || isRefusal === true);
}

/** The service answers, but doesn't say what it has: the person may have lost the right to see it. */
export class UselessAnswer extends Error {}

/** Asks the service for a write that may have reached it. */
export function lookUp(
	operation: ApolloLink.Operation,
	forward: ApolloLink.ForwardFunction,
): Observable<ApolloLink.Result | undefined> {
	const context = operation.getContext() as WriteContext;
	const { query, variables, find } = lookUpOf(
		offlineContextOf(context) as OfflineContext,
		operation.variables as Variables,
		context.owner as Owner,
	);
	// Straight to the next steps: a query of the client would join an earlier one that hangs.
	return ApolloLink.execute(
		new ApolloLink((question) => forward(question)),
		{ query: addTypenameToDocument(query), variables, context: { owner: context.owner } },
		{ client: operation.client },
	).pipe(
		map(({ data, errors }) => {
			const isTold = data && !Object.values(data).includes(null);
			if (errors?.length && !isTold) throw new UselessAnswer(errors[0]?.message);
			if (!data) throw new Error("Network error: that was no answer of the service");
			const found = find(data as never);
			return found && { data: found };
		}),
	);
}

function lookUpOf(context: OfflineContext, variables: Variables, owner: Owner): LookUp {
	switch (context.objectType) {
		case "Note":
			return noteLookUp(variables, context.tempObjectCreatedAt, owner);
		case "VisitComplete":
		case "VisitUncomplete":
			return { query: IS_THERE, variables: {}, find: () => undefined };
		default: {
			const { objectType, timezone, canViewJobs } = context;
			const day = startOfDay(toPresentableDate(timezone)(context.tempObjectCreatedAt));
			const activeOnDate = toOutgoingDate(timezone)(day).toISOString();
			return {
				query: TIMESHEET_ENTRIES_QUERY,
				variables: { activeOnDate, currentUserOnly: true, canViewJobs },
				find: ({ timeSheetEntries }: TimeSheetEntriesQuery) =>
					trackedTime[objectType](timeSheetEntries.nodes, variables),
			};
		}
	}
}

const IS_THERE = gql`
	query ServiceIsThere {
		user {
			id
		}
	}
`;

/** To the millisecond, or to the second where the service keeps no more: two taps may be that close. */
const startedAt = (time = "") => {
	const start = Date.parse(time);
	return (entry: Entry) => [start, start - (start % 1000)].includes(Date.parse(entry.startAt));
};
const endedAt =
	(time = "") =>
	(entry: Entry) =>
		!entry.ticking &&
		// Durations are kept in whole seconds.
		Math.abs(Date.parse(entry.startAt) + entry.finalDuration * 1000 - Date.parse(time)) <= 1000;

const payload = (field: string, members: object) => ({
	[field]: { __typename: `${field}Payload`, userErrors: [], ...members },
});
/** With what the mutations tell of an entry beyond the day's list. */
const answered = (entry: Entry | undefined) =>
	entry && {
		...entry,
		job: entry.job ?? null,
		endAt: new Date(Date.parse(entry.startAt) + entry.finalDuration * 1000).toISOString(),
	};

/** An entry that ended then, unless one from before still runs. */
function findStopped(entries: readonly Entry[], stopAt = "", visitId?: string) {
	const own = entries.filter(({ visit }) => !visitId || visit?.id === visitId);
	const isRunning = own.some(
		({ ticking, startAt }) => ticking && Date.parse(startAt) < Date.parse(stopAt),
	);
	return isRunning ? undefined : answered(own.find(endedAt(stopAt)));
}

const trackedTime = {
	ClockIn(entries: readonly Entry[], { startAt }: Variables) {
		const timeSheetEntry = answered(entries.filter(({ visit }) => !visit).find(startedAt(startAt)));
		return timeSheetEntry && payload("timeSheetClockIn", { timeSheetEntry });
	},
	ClockOut(entries: readonly Entry[], { stopAt }: Variables) {
		const timeSheetEntry = findStopped(entries, stopAt);
		return timeSheetEntry && payload("timeSheetClockOut", { timeSheetEntry });
	},
	StartVisit(entries: readonly Entry[], { startAt, visitId }: Variables) {
		const startedTimer = answered(
			entries.filter(({ visit }) => visit?.id === visitId).find(startedAt(startAt)),
		);
		const stoppedTimer = answered(entries.find(endedAt(startAt))) ?? null;
		return startedTimer && payload("visitStartTimer", { startedTimer, stoppedTimer });
	},
	StopVisit(entries: readonly Entry[], { stopAt, visitId }: Variables) {
		const stoppedTimer = findStopped(entries, stopAt, visitId);
		const resumed = entries.filter(({ visit }) => !visit).find(startedAt(stopAt));
		const startedTimer = answered(resumed) ?? null;
		return stoppedTimer && payload("visitStopTimer", { startedTimer, stoppedTimer });
	},
};

interface Note {
	id: string;
	message: string;
	createdAt: string;
	createdBy: { authorId?: string } | null;
}

/** How far the phone's clock may be ahead of the service's. */
const CLOCK_ERROR = 120_000;

function noteLookUp(variables: Variables, tappedAt: string, author: Owner): LookUp {
	const { input, ...ids } = variables as unknown as {
		input: { message: string };
	} & Variables;
	// `jobId` is the id of a `job`.
	const [[name, id] = ["", ""]] = Object.entries(ids).filter(([key]) => key.endsWith("Id"));
	const isIt = (note: Note) =>
		note.message.trim() === input.message.trim() &&
		note.createdBy?.authorId === encodedId(author.userId) &&
		Date.parse(note.createdAt) >= Date.parse(tappedAt) - CLOCK_ERROR &&
		!answeredNotes().includes(note.id);
	return {
		query: newestNotesOf(name.slice(0, -"Id".length)),
		variables: { id },
		find({ owner }: { owner: { notes: { nodes: Note[] } } | null }) {
			// The oldest one that fits: the others answer later notes with the same text.
			const note = owner?.notes.nodes.findLast(isIt);
			return note && payload("data", { note });
		},
	};
}

/** Five kinds of records have notes, and only the name of the field differs. */
const newestNotesOf = (field: string) =>
	parse(`
		query NewestNotes($id: EncodedId!) {
			owner: ${field}(id: $id) {
				id
				notes(first: 10, sort: { key: CREATED_AT, direction: DESCENDING }) {
					nodes {
						...Note
						createdBy {
							... on User {
								authorId: id
							}
						}
					}
				}
			}
		}
		${print(NoteFragment)}
	`);
