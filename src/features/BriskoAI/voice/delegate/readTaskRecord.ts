/*
 * Reads the few details by which a user recognises a record: type, number, title and client. One
 * query covers seven record types, with flags that include only the field for the type at hand.
 * The differing answers are brought into one shape and their texts cleaned for display.
 * TaskConfirmation reads once before it shows the question and again after the tap, and compares
 * the two results.
 */
import { type ApolloClient, gql } from "@apollo/client";
import { fetchNewest } from "@/graphql/submit";
import type { TaskRecord } from "../events";
import type { OpenRecord } from "../openScreen";
import type { AssistantTaskRecordDocument } from "./readTaskRecord.generated";
import { removeInvisibleCharacters } from "./removeInvisibleCharacters";

const TASK_RECORD: AssistantTaskRecordDocument = gql`
	query AssistantTaskRecord(
		$id: EncodedId!
		$isClient: Boolean!
		$isInvoice: Boolean!
		$isJob: Boolean!
		$isQuote: Boolean!
		$isRequest: Boolean!
		$isTask: Boolean!
		$isVisit: Boolean!
	) {
		client(id: $id) @include(if: $isClient) {
			id
			name
		}
		invoice(id: $id) @include(if: $isInvoice) {
			id
			invoiceNumber
			client {
				id
				name
			}
		}
		job(id: $id) @include(if: $isJob) {
			id
			jobNumber
			title
			client {
				id
				name
			}
		}
		quote(id: $id) @include(if: $isQuote) {
			id
			quoteNumber
			title
			client {
				id
				name
			}
		}
		request(id: $id) @include(if: $isRequest) {
			id
			title
			client {
				id
				name
			}
		}
		task(id: $id) @include(if: $isTask) {
			id
			title
			client {
				id
				name
			}
		}
		visit(id: $id) @include(if: $isVisit) {
			id
			title
			client {
				id
				name
			}
		}
	}
`;

/** Reads the record that a task is about from the network. Rejects if it is gone or the service can't be reached. */
export async function readTaskRecord(
	apiClient: ApolloClient,
	{ id, type }: OpenRecord,
): Promise<TaskRecord> {
	// For a type outside the seven below, every flag is false and no record is found.
	const isType = (name: string) => type === name;
	// The query bypasses the cache on reading, because the comparison after the tap would be
	// worthless if it got the stored copy of the first read.
	const record = await fetchNewest(async () => {
		const { data } = await apiClient.query({
			query: TASK_RECORD,
			variables: {
				id,
				isClient: isType("Client"),
				isInvoice: isType("Invoice"),
				isJob: isType("Job"),
				isQuote: isType("Quote"),
				isRequest: isType("Request"),
				isTask: isType("Task"),
				isVisit: isType("Visit"),
			},
			fetchPolicy: "network-only",
		});
		if (!data) return null;
		const { client: person, invoice, job, quote, request, task, visit } = data;
		// A client is wrapped as its own client, so that the name is found at record.client.name
		// as for the other types.
		if (person) return { client: person };
		if (invoice) return { ...invoice, number: invoice.invoiceNumber };
		if (job) return { ...job, number: job.jobNumber };
		if (quote) return { ...quote, number: quote.quoteNumber };
		// These three have a title but no number, so they need no mapping.
		return request ?? task ?? visit;
	});
	// Makes text of numbers too: 42 becomes "42". Null and text with nothing visible in it become
	// undefined, so the card gets no blank detail.
	const toVisibleText = (value: unknown) =>
		removeInvisibleCharacters(String(value ?? "")) || undefined;
	// Only these details count when TaskConfirmation compares two reads. A changed title leads to
	// a new question, while a change to a field that isn't listed here goes unnoticed. Ids are
	// left out.
	return {
		type,
		number: "number" in record ? toVisibleText(record.number) : undefined,
		title: "title" in record ? toVisibleText(record.title) : undefined,
		client: toVisibleText(record.client?.name),
	};
}
