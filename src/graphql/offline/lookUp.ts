import { ApolloLink, type DocumentNode, gql, type TypedDocumentNode } from "@apollo/client";
import { addTypenameToDocument, print } from "@apollo/client/utilities";
import { parse } from "graphql";
import { map, type Observable } from "rxjs";
import { encodedId } from "@/utils/encodedId";
import { memoizedStartOfDayISOString, toPresentableDate } from "@/utils/format";
import type { Owner } from "@/utils/storage";
import { NoteFragment } from "../documents/notes";
import { TIMESHEET_ENTRIES_QUERY } from "../documents/timeSheets";
import type { TimeSheetEntriesQuery } from "../documents/timeSheets.generated";
import { answeredNotes } from "./answeredNotes";
import type { VisitStandsQuery, VisitStandsQueryVariables } from "./lookUp.generated";
import { type OfflineContext, offlineContextOf } from "./objectTypes";
import type { Sending, WriteContext } from "./operationContext";
import type { WriteDoubt } from "./questions";

type Entry = TimeSheetEntriesQuery["timeSheetEntries"]["nodes"][number];
type Variables = Record<string, string>;

/** What the service tells of a write that may have reached it, or is about to leave. */
export interface Findings {
	/** The service has it: the write's answer, made from that. */
	answer?: ApolloLink.Result;
	/** Kept with the write as it leaves. */
	before?: unknown;
	/** It hasn't arrived: had somebody taken it back since, that would show. */
	isSure?: boolean;
	/** What it belongs to is gone, or hidden from the writer. */
	isOutOfReach?: boolean;
	/** Colleagues have gone on from there, and the writer doesn't know. */
	question?: WriteDoubt;
}

type Found = Omit<Findings, "answer"> & { answer?: object };

interface LookUp {
	query: DocumentNode;
	variables: Record<string, unknown>;
	/** `sending` is how the write left last, if it ever did. */
	read(data: never, sending: Sending | undefined): Found;
}

/** The service answers, but doesn't say what it has: the person may have lost the right to see it. */
export class UselessAnswer extends Error {}

/** Asks the service for what a write is about. */
export function lookUp(
	operation: ApolloLink.Operation,
	forward: ApolloLink.ForwardFunction,
): Observable<Findings> {
	const context = operation.getContext() as WriteContext;
	const { query, variables, read } = lookUpOf(
		offlineContextOf(context) as OfflineContext,
		operation.variables as Variables,
		context.owner as Owner,
		context.sending,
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
			const { answer, ...found } = read(data as never, context.sending);
			return { ...found, ...(answer && { answer: { data: answer } }) };
		}),
	);
}

function lookUpOf(
	context: OfflineContext,
	variables: Variables,
	owner: Owner,
	sending: Sending | undefined,
): LookUp {
	switch (context.objectType) {
		case "Note":
			return noteLookUp(variables, owner);
		case "VisitComplete":
		case "VisitUncomplete":
			return visitLookUp(context, variables);
		default: {
			const { objectType, timezone, canViewJobs } = context;
			const known = sending?.before as TimeBefore | undefined;
			// What ended after midnight may have been put right to the evening before: it is of its first day still.
			const isLast =
				objectType === "ClockOut" || (objectType === "StopVisit" && !variables.clockedIn);
			const moment = (isLast && known?.runningSince) || context.tempObjectCreatedAt;
			const day = toPresentableDate(timezone)(moment);
			const activeOnDate = memoizedStartOfDayISOString(timezone, day);
			return {
				query: TIMESHEET_ENTRIES_QUERY,
				variables: { activeOnDate, currentUserOnly: true, canViewJobs },
				read({ timeSheetEntries: { nodes } }: TimeSheetEntriesQuery) {
					const running = nodes.find(({ ticking }) => ticking);
					const before: TimeBefore = {
						ids: nodes.map(({ id }) => id),
						runningId: running?.id,
						runningSince: running?.startAt,
					};
					if (!sending) return { before };
					const answer = trackedTime[objectType](nodes, variables, known);
					// A stop that had arrived would have ended the clock that still runs.
					const isSure = /Out|Stop/.test(objectType);
					const { visitId } = variables;
					const isOther = nodes.some(
						({ id, visit }) => known && !known.ids.includes(id) && visit?.id === visitId,
					);
					return { answer, before, isSure, question: !isSure && isOther ? "isOther" : undefined };
				},
			};
		}
	}
}

const payload = (field: string, members: object) => ({
	[field]: { __typename: `${field}Payload`, userErrors: [], ...members },
});

/* Visits */

const VISIT_STANDS: TypedDocumentNode<VisitStandsQuery, VisitStandsQueryVariables> = gql`
	query VisitStands($visitId: EncodedId!, $canViewJobs: Boolean!, $canViewInvoices: Boolean!) {
		visit(id: $visitId) {
			id
			isComplete
			visitStatus
			completedAt
			job @include(if: $canViewJobs) {
				id
				jobStatus
			}
			invoice @include(if: $canViewInvoices) {
				id
			}
		}
	}
`;

interface VisitBefore {
	completedAt: string | null;
}

function visitLookUp(
	{ objectType, shown }: Extract<OfflineContext, { shown?: unknown }>,
	{ visitId, canViewJobs }: Variables,
): LookUp {
	const isReopening = objectType === "VisitUncomplete";
	return {
		query: VISIT_STANDS,
		variables: {
			visitId,
			canViewJobs: Boolean(canViewJobs),
			canViewInvoices: shown?.isBilled !== undefined,
		},
		read({ visit }: VisitStandsQuery, sending) {
			if (!visit) return {};
			const { invoice, ...state } = visit;
			const before: VisitBefore = { completedAt: state.completedAt };
			const completedBefore = (sending?.before as VisitBefore | undefined)?.completedAt;
			// Somebody has completed it again after the reopening that got no answer.
			const isCompletedAnew =
				isReopening && Boolean(completedBefore) && completedBefore !== state.completedAt;
			if (state.isComplete !== isReopening || isCompletedAnew)
				return { answer: payload("data", { visit: state }) };
			const isBilledSince = isReopening && shown?.isBilled === false && Boolean(invoice);
			return { before, isSure: isReopening, question: isBilledSince ? "isBilled" : undefined };
		},
	};
}

/* Clocks and timers */

interface TimeBefore {
	ids: readonly string[];
	runningId?: string;
	runningSince?: string;
}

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

/** With what the mutations tell of an entry beyond the day's list. */
const answered = (entry: Entry | undefined) =>
	entry && {
		...entry,
		job: entry.job ?? null,
		endAt: new Date(Date.parse(entry.startAt) + entry.finalDuration * 1000).toISOString(),
	};

/** The entry that a start made. */
const findStarted = (entries: readonly Entry[], startAt: string | undefined) =>
	answered(entries.find(startedAt(startAt)));

/** What has become of the clock that was to end; nothing while it runs. */
function findStopped(
	entries: readonly Entry[],
	stopAt = "",
	{ runningId }: Partial<TimeBefore> = {},
) {
	const isRunning = entries.some(
		({ ticking, startAt }) => ticking && Date.parse(startAt) < Date.parse(stopAt),
	);
	if (isRunning) return undefined;
	return answered(entries.find(endedAt(stopAt)) ?? entries.find(({ id }) => id === runningId));
}

const trackedTime = {
	ClockIn(entries: readonly Entry[], { startAt }: Variables) {
		const outsideVisits = entries.filter(({ visit }) => !visit);
		const timeSheetEntry = findStarted(outsideVisits, startAt);
		return timeSheetEntry && payload("timeSheetClockIn", { timeSheetEntry });
	},
	ClockOut(entries: readonly Entry[], { stopAt }: Variables, before?: TimeBefore) {
		const timeSheetEntry = findStopped(entries, stopAt, before);
		return timeSheetEntry && payload("timeSheetClockOut", { timeSheetEntry });
	},
	StartVisit(entries: readonly Entry[], { startAt, visitId }: Variables) {
		const ofVisit = entries.filter(({ visit }) => visit?.id === visitId);
		const startedTimer = findStarted(ofVisit, startAt);
		const stoppedTimer = answered(entries.find(endedAt(startAt))) ?? null;
		return startedTimer && payload("visitStartTimer", { startedTimer, stoppedTimer });
	},
	StopVisit(entries: readonly Entry[], { stopAt, visitId }: Variables, before?: TimeBefore) {
		const ofVisit = entries.filter(({ visit }) => visit?.id === visitId);
		const stoppedTimer = findStopped(ofVisit, stopAt, before);
		const resumed = entries.filter(({ visit }) => !visit).find(startedAt(stopAt));
		const startedTimer = answered(resumed) ?? null;
		return stoppedTimer && payload("visitStopTimer", { startedTimer, stoppedTimer });
	},
};

/* Notes */

/** A note that the service made later than this after it had left the phone was written somewhere else. */
const LATEST_ARRIVAL = 60_000;

interface Note {
	id: string;
	message: string;
	createdAt: string;
	createdBy: { authorId?: string } | null;
}

function noteLookUp(variables: Variables, author: Owner): LookUp {
	const { input, ...ids } = variables as unknown as {
		input: { message: string };
	} & Variables;
	// `jobId` is the id of a `job`.
	const [[name, id] = ["", ""]] = Object.entries(ids).filter(([key]) => key.endsWith("Id"));
	return {
		query: newestNotesOf(name.slice(0, -"Id".length)),
		variables: { id },
		read({ owner }: { owner: { notes: { nodes: Note[] } } | null }, sending) {
			if (!owner) return { isOutOfReach: true };
			const notes = owner.notes.nodes;
			const before = notes.map((note) => note.id);
			if (!sending) return { before };
			const earlier = [...answeredNotes(), ...((sending.before as string[] | undefined) ?? [])];
			const delayOf = ({ createdAt }: Note) => Date.parse(createdAt) - Date.parse(sending.at);
			// The service's times have whole seconds.
			const mine = notes.filter(
				(note) =>
					note.createdBy?.authorId === encodedId(author.userId) &&
					delayOf(note) >= -2000 &&
					!earlier.includes(note.id),
			);
			const isSameText = ({ message }: Note) => message.trim() === input.message.trim();
			// Its text may have been corrected since.
			const mayBeCorrected = (note: Note) => delayOf(note) <= LATEST_ARRIVAL;
			// The oldest one that fits: the others answer later notes.
			const note = mine.findLast(isSameText) ?? mine.findLast(mayBeCorrected);
			return { before, answer: note && payload("data", { note }) };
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
