import { type DocumentNode, gql, type TypedDocumentNode } from "@apollo/client";
import { Kind, type NameNode, type OperationDefinitionNode, visit } from "graphql";
import type {
	AddClockInDocument,
	AddClockOutDocument,
	AddVisitStartDocument,
	EditEntryTimesDocument,
	RemoveEntryDocument,
} from "./timesheetCalls.generated";

/** A mutation with a single field. */
export interface Call {
	mutation: DocumentNode;
	variables: Record<string, unknown>;
}

const createCall =
	<Variables extends Record<string, unknown>>(mutation: TypedDocumentNode<unknown, Variables>) =>
	(variables: Variables): Call => ({ mutation, variables });

const ADD_CLOCK_IN: AddClockInDocument = gql`
	mutation AddClockIn($startAt: ISO8601DateTime!) {
		timeSheetClockIn(startAt: $startAt) {
			timeSheetEntry {
				id
			}
		}
	}
`;
export const addClockIn = createCall(ADD_CLOCK_IN);

const ADD_VISIT_START: AddVisitStartDocument = gql`
	mutation AddVisitStart($visitId: EncodedId!, $startAt: ISO8601DateTime!) {
		visitStartTimer(visitId: $visitId, startAt: $startAt) {
			startedTimer {
				id
			}
		}
	}
`;
export const addVisitStart = createCall(ADD_VISIT_START);

const ADD_CLOCK_OUT: AddClockOutDocument = gql`
	mutation AddClockOut($stopAt: ISO8601DateTime!) {
		timeSheetClockOut(stopAt: $stopAt) {
			timeSheetEntry {
				id
			}
		}
	}
`;
export const addClockOut = createCall(ADD_CLOCK_OUT);

const EDIT_ENTRY_TIMES: EditEntryTimesDocument = gql`
	mutation EditEntryTimes($entryId: EncodedId!, $input: TimeSheetEntryEditInput!) {
		timeSheetEntryEdit(timeSheetEntryId: $entryId, input: $input) {
			userErrors {
				message
			}
		}
	}
`;
export const editEntryTimes = createCall(EDIT_ENTRY_TIMES);

const REMOVE_ENTRY: RemoveEntryDocument = gql`
	mutation RemoveEntry($entryId: EncodedId!) {
		timeSheetEntryDelete(timeSheetEntryId: $entryId) {
			userErrors {
				message
			}
		}
	}
`;
export const removeEntry = createCall(REMOVE_ENTRY);

const nameNode = (value: string): NameNode => ({ kind: Kind.NAME, value });

/**
 * Joins calls into one mutation, so that they arrive together or not at all. The service runs them in this order.
 * Variables and answers are numbered: `startAt0`, `call0`.
 */
export function inOneRequest(calls: readonly Call[]) {
	const operations = calls.map(({ mutation }, callIndex) =>
		// Each document above has a single definition, its mutation.
		visit(mutation.definitions[0] as OperationDefinitionNode, {
			Variable: (variable) => ({
				...variable,
				name: nameNode(`${variable.name.value}${callIndex}`),
			}),
		}),
	);
	const fields = operations.flatMap(({ selectionSet }, callIndex) =>
		selectionSet.selections.map((field) => ({ ...field, alias: nameNode(`call${callIndex}`) })),
	);
	const query: DocumentNode = {
		kind: Kind.DOCUMENT,
		definitions: [
			{
				...(operations[0] as OperationDefinitionNode),
				name: nameNode("AddHours"),
				variableDefinitions: operations.flatMap((operation) => operation.variableDefinitions ?? []),
				selectionSet: { kind: Kind.SELECTION_SET, selections: fields },
			},
		],
	};
	const variables = Object.fromEntries(
		calls.flatMap((call, callIndex) =>
			Object.entries(call.variables).map(([name, value]) => [`${name}${callIndex}`, value]),
		),
	);
	return { query, variables };
}
