import { ApolloLink, type DocumentNode, gql, type TypedDocumentNode } from "@apollo/client";
import { addTypenameToDocument, print } from "@apollo/client/utilities";
import { parse } from "graphql";
import { forkJoin, map, type Observable } from "rxjs";
import { encodedId } from "@/utils/encodedId";
import { NoteFragment } from "../documents/notes";
import { answeredNotes } from "./answeredNotes";
import type { VisitStandsQuery, VisitStandsQueryVariables } from "./lookUp.generated";
import type { OfflineContext, OfflineObjectType, VisitCompletion } from "./objectTypes";
import type { WriteContext } from "./operationContext";
import { type Doubt, mayBeTakenBack } from "./refusalOf";
import type { StoredWrite } from "./storedWrites";
import { payload, timerLookUp } from "./timerLookUp";

interface Question {
	query: DocumentNode;
	variables: Record<string, unknown>;
}

/** What the service tells of a write that may have reached it, or is about to leave. */
export interface Findings {
	/** The service has it: the write's answer, made from that. */
	answer?: ApolloLink.Result;
	/** Kept with the write as it leaves. */
	before?: unknown;
	/** Why only its writer can say whether it is to leave. */
	doubt?: Doubt;
	/** What is known better now of what it is about. */
	change?: OfflineContext;
	/** What leaves in its place, all at once; then follows another look. */
	calls?: string[];
}

export interface LookUp {
	questions: Question[];
	read(...answers: never[]): Omit<Findings, "answer"> & { answer?: object };
}

/** The service answers, but doesn't say what it has: the person may have lost the right to see it. */
export class UselessAnswer extends Error {}

/** Straight to the next steps: an operation of the client would join an earlier one that hangs. */
export const ask = (
	operation: ApolloLink.Operation,
	forward: ApolloLink.ForwardFunction,
	{ query, variables }: Question,
	context: WriteContext = {},
) =>
	ApolloLink.execute(
		new ApolloLink((question) => forward(question)),
		{
			query: addTypenameToDocument(query),
			variables,
			context: { owner: (operation.getContext() as WriteContext).owner, ...context },
		},
		{ client: operation.client },
	);

/** Asks the service for what a write is about. */
export function lookUp(
	operation: ApolloLink.Operation,
	forward: ApolloLink.ForwardFunction,
	write: StoredWrite,
	/** What the service has just answered, without having done it. */
	told: readonly ApolloLink.Result[],
): Observable<Findings> {
	const { questions, read } = LOOK_UPS[write.context.objectType](write, told);
	const asked = questions.map((question) =>
		ask(operation, forward, question).pipe(
			map(({ data, errors }) => {
				const isTold = data && !Object.values(data).includes(null);
				if (errors?.length && !isTold) throw new UselessAnswer(errors[0]?.message);
				return data as never;
			}),
		),
	);
	return forkJoin(asked).pipe(
		map((answers) => {
			const { answer, ...found } = read(...answers);
			// More may have changed than the answer tells.
			if (answer)
				for (const [at, question] of questions.entries())
					if ("activeOnDate" in question.variables)
						operation.client.writeQuery({ ...question, data: answers[at] });
			return { ...found, ...(answer && { answer: { data: answer } }) };
		}),
	);
}

const LOOK_UPS: Record<OfflineObjectType, typeof timerLookUp> = {
	...{ Note: noteLookUp, VisitComplete: visitLookUp, VisitUncomplete: visitLookUp },
	...{
		ClockIn: timerLookUp,
		ClockOut: timerLookUp,
		StartVisit: timerLookUp,
		StopVisit: timerLookUp,
	},
};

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

function visitLookUp(write: StoredWrite): LookUp {
	const { sending, operation } = write;
	const { objectType, shown, isWanted } = write.context as VisitCompletion;
	const { visitId, canViewJobs } = operation.variables;
	const isReopening = objectType === "VisitUncomplete";
	const variables = {
		visitId,
		canViewJobs: Boolean(canViewJobs),
		canViewInvoices: shown?.isBilled !== undefined,
	};
	return {
		questions: [{ query: VISIT_STANDS, variables }],
		read({ visit }: VisitStandsQuery) {
			if (!visit) return {};
			const { invoice, ...state } = visit;
			const known = sending?.before as { completedAt: string | null } | undefined;
			const before = known ?? { completedAt: state.completedAt };
			// Somebody has completed it again after the reopening that got no answer.
			const isCompletedAnew =
				isReopening && Boolean(known?.completedAt) && known?.completedAt !== state.completedAt;
			if (state.isComplete !== isReopening || isCompletedAnew)
				return { answer: payload("data", { visit: state }) };
			if (!isReopening) return { before, doubt: mayBeTakenBack(write) };
			const isBilledSince = shown?.isBilled === false && Boolean(invoice) && !isWanted;
			return { before, doubt: isBilledSince ? "BILLED_SINCE" : undefined };
		},
	};
}

/* Notes */

interface Note {
	id: string;
	message: string;
	createdAt: string;
	createdBy: { authorId?: string } | null;
	fileAttachments: { nodes: { fileName: string }[] };
}
const filesOf = (note: Note | undefined) =>
	note?.fileAttachments.nodes.map(({ fileName }) => fileName) ?? [];

function noteLookUp(write: StoredWrite): LookUp {
	const { sending, operation, userId } = write;
	const { input, ...ids } = operation.variables as { input: { message: string } };
	// `jobId` is the id of a `job`.
	const [[name, id] = ["", ""]] = Object.entries(ids).filter(([key]) => key.endsWith("Id"));
	return {
		questions: [{ query: newestNotesOf(name.slice(0, -"Id".length)), variables: { id } }],
		read({ owner }: { owner: { notes: { nodes: Note[] } } | null }) {
			if (!owner) return {};
			const notes = owner.notes.nodes;
			const before = (sending?.before as string[] | undefined) ?? notes.map(({ id }) => id);
			if (!sending) return { before };
			const earlier = [...answeredNotes(), ...before];
			const shown = write.optimisticResponse as { data?: { note: Note } } | undefined;
			const sent = filesOf(shown?.data?.note);
			// The oldest one that fits: the others answer later notes.
			const note = notes.findLast((note) => {
				const files = filesOf(note);
				return (
					note.createdBy?.authorId === encodedId(userId) &&
					!earlier.includes(note.id) &&
					// The service's times have whole seconds.
					Date.parse(note.createdAt) >= Date.parse(sending.at) - 2000 &&
					// Many photos come without a word, and maybe not all of them at once.
					note.message.trim() === input.message.trim() &&
					files.length > 0 === sent.length > 0 &&
					files.every((file) => sent.includes(file))
				);
			});
			return { before, answer: note && payload("data", { note }), doubt: mayBeTakenBack(write) };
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
