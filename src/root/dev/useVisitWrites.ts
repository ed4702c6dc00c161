import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import {
	findRunningEntry,
	TEMP_NOTE_ID_PREFIX,
	updateCacheAfterNoteCreation,
	updateCacheAfterVisitTimerStart,
	updateCacheAfterVisitTimerStop,
} from "@/graphql/cache";
import { NoteFragment, VISIT_TIMER_START, VISIT_TIMER_STOP } from "@/graphql/documents";
import type {
	VisitStartTimerMutation,
	VisitStopTimerMutation,
} from "@/graphql/documents/timeSheets.generated";
import {
	NOTE_MUTATION_SERIALIZATION_KEY,
	TIMER_MUTATION_SERIALIZATION_KEY,
	useRetryableMutation,
	VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY,
} from "@/graphql/offline";
import { randomUUID } from "@/platform/uuid";
import { useAccountContext } from "@/providers/Account";
import { useIsClockedIn } from "@/providers/SessionStore";
import { useEncodedUserId, useUserContext } from "@/providers/User";
import type {
	DevCompleteVisitMutation,
	DevCompleteVisitMutationVariables,
	DevCreateNoteMutation,
	DevCreateNoteMutationVariables,
	DevReopenVisitMutation,
	DevReopenVisitMutationVariables,
} from "./useVisitWrites.generated";

const CREATE_NOTE: TypedDocumentNode<DevCreateNoteMutation, DevCreateNoteMutationVariables> = gql`
	mutation DevCreateNote($jobId: EncodedId!, $input: NoteCreateInput!) {
		data: jobCreateNote(jobId: $jobId, input: $input) {
			note {
				...Note
			}
			userErrors {
				path
				message
			}
		}
	}
	${NoteFragment}
`;

const COMPLETE_VISIT: TypedDocumentNode<
	DevCompleteVisitMutation,
	DevCompleteVisitMutationVariables
> = gql`
	mutation DevCompleteVisit($visitId: EncodedId!, $input: VisitCompleteInput!) {
		data: visitComplete(visitId: $visitId, input: $input) {
			visit {
				id
				isComplete
				completedAt
			}
			userErrors {
				path
				message
			}
		}
	}
`;

const REOPEN_VISIT: TypedDocumentNode<DevReopenVisitMutation, DevReopenVisitMutationVariables> =
	gql`
	mutation DevReopenVisit($visitId: EncodedId!) {
		data: visitUncomplete(visitId: $visitId) {
			visit {
				id
				isComplete
				completedAt
			}
			userErrors {
				path
				message
			}
		}
	}
`;

const NO_FILES = { __typename: "NoteFileInterfaceConnection", nodes: [] };
const NO_LINKS = {
	__typename: "NoteLink",
	requests: false,
	quotes: false,
	jobs: false,
	invoices: false,
};

/** Sends what a visit's screens will send one day, each with what the phone guesses meanwhile. */
export function useVisitWrites({ id: visitId, jobId }: { id: string; jobId: string }) {
	const { cache } = useApolloClient();
	const timezone = useAccountContext().account.timezone.name;
	const userId = useEncodedUserId() ?? "";
	const { name: fullName } = useUserContext().user;
	const [isClockedIn] = useIsClockedIn();
	const [sendStart] = useRetryableMutation(VISIT_TIMER_START);
	const [sendStop] = useRetryableMutation(VISIT_TIMER_STOP);
	const [sendNote] = useRetryableMutation(CREATE_NOTE);
	const [sendComplete] = useRetryableMutation(COMPLETE_VISIT);
	const [sendReopen] = useRetryableMutation(REOPEN_VISIT);

	const ignore = () => undefined;
	const timer = (objectType: "StartVisit" | "StopVisit", tempObjectCreatedAt: string) => ({
		objectType,
		tempObjectCreatedAt,
		serializationKey: TIMER_MUTATION_SERIALIZATION_KEY,
		timezone,
		canManageTimers: false,
		canViewJobs: true,
		visitId,
	});
	const entry = (fields: object) => ({
		__typename: "TimeSheetEntry",
		approved: false,
		finalDuration: 0,
		note: null,
		ticking: true,
		visitDurationTotal: 0,
		user: { __typename: "User", id: userId },
		visit: null,
		...fields,
	});

	function startTimer() {
		const startAt = new Date().toISOString();
		const startedTimer = entry({ id: `temp-visit-timer-${randomUUID()}`, startAt });
		sendStart({
			variables: { visitId, userId, startAt },
			context: timer("StartVisit", startAt),
			optimisticResponse: {
				visitStartTimer: {
					__typename: "VisitStartTimerPayload",
					userErrors: [],
					startedTimer,
					stoppedTimer: null,
				},
			} as unknown as VisitStartTimerMutation,
			update: (shared, mutationData) =>
				updateCacheAfterVisitTimerStart({ cache: shared, timezone, visitId, mutationData }),
		}).catch(ignore);
	}

	function stopTimer(stopAt = new Date().toISOString()) {
		const running = findRunningEntry({ cache, timezone }, stopAt, visitId);
		const seconds = Math.trunc(
			(Date.parse(stopAt) - Date.parse(running?.startAt ?? stopAt)) / 1000,
		);
		sendStop({
			variables: { visitId, userId, stopAt, clockedIn: isClockedIn },
			context: timer("StopVisit", stopAt),
			optimisticResponse: running
				? ({
						visitStopTimer: {
							__typename: "VisitStopTimerPayload",
							userErrors: [],
							stoppedTimer: entry({
								id: running.id,
								startAt: running.startAt,
								endAt: stopAt,
								ticking: false,
								finalDuration: seconds,
								visitDurationTotal: running.visitDurationTotal + seconds,
								visit: { __typename: "Visit", id: visitId },
							}),
							startedTimer: isClockedIn
								? entry({ id: `temp-timesheet-${randomUUID()}`, startAt: stopAt })
								: null,
						},
					} as unknown as VisitStopTimerMutation)
				: undefined,
			update: (shared, mutationData) =>
				updateCacheAfterVisitTimerStop({ cache: shared, timezone, mutationData }),
		}).catch(ignore);
	}

	function addNote(message: string) {
		const createdAt = new Date().toISOString();
		const id = TEMP_NOTE_ID_PREFIX + randomUUID();
		const parentObjectId = `Job:${jobId}`;
		sendNote({
			variables: { jobId, input: { message } },
			context: {
				objectType: "Note",
				tempObjectId: id,
				parentObjectId,
				tempObjectCreatedAt: createdAt,
				serializationKey: NOTE_MUTATION_SERIALIZATION_KEY,
			},
			optimisticResponse: {
				data: {
					__typename: "JobCreateNotePayload",
					userErrors: [],
					note: {
						__typename: "JobNote",
						id,
						createdAt,
						createdBy: { __typename: "User", fullName },
						message,
						linkedTo: NO_LINKS,
						fileAttachments: NO_FILES,
					},
				},
			} as unknown as DevCreateNoteMutation,
			update: (shared, result) =>
				updateCacheAfterNoteCreation({
					cache: shared,
					result,
					context: { tempNoteId: id, parentObjectId },
				}),
		}).catch(ignore);
	}

	const completion = (objectType: "VisitComplete" | "VisitUncomplete") => ({
		objectType,
		tempObjectCreatedAt: new Date().toISOString(),
		serializationKey: VISIT_COMPLETION_MUTATION_SERIALIZATION_KEY,
	});
	const visit = (isComplete: boolean, completedAt: string | null) => ({
		data: {
			__typename: "VisitPayload",
			userErrors: [],
			visit: { __typename: "Visit", id: visitId, isComplete, completedAt },
		},
	});

	function complete() {
		const completedAt = new Date().toISOString();
		sendComplete({
			variables: { visitId, input: { completedAt } },
			context: completion("VisitComplete"),
			optimisticResponse: visit(true, completedAt) as DevCompleteVisitMutation,
		}).catch(ignore);
		// A write of its own: it must not be lost when the app ends before the visit's answer.
		if (findRunningEntry({ cache, timezone }, completedAt, visitId)) stopTimer(completedAt);
	}

	function reopen() {
		sendReopen({
			variables: { visitId },
			context: completion("VisitUncomplete"),
			optimisticResponse: visit(false, null) as DevReopenVisitMutation,
		}).catch(ignore);
	}

	return { startTimer, stopTimer, addNote, complete, reopen };
}
