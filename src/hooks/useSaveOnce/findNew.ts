import type { ApolloClient, TypedDocumentNode } from "@apollo/client";
import { type Page, readToEnd } from "@/graphql/submit";
import { haveSameLines } from "@/utils/sameLines";
import { isSameText } from "./attempts";

type Lines = Parameters<typeof haveSameLines>[0];

interface Question<Node, Variables> {
	/** Returns a page of `records` after `$cursor`, the latest change first. */
	query: TypedDocumentNode<{ records: Page<Node> }, Variables & { cursor?: string | null }>;
	variables: Omit<Variables, "cursor">;
}

/** Fetches all records that were created or changed since a time, the latest change first. */
export async function readNewest<Node extends { updatedAt: string }, Variables extends object>(
	apollo: ApolloClient,
	{ query, variables }: Question<Node, Variables>,
	since: Date,
): Promise<Node[]> {
	const isOlder = ({ updatedAt }: Node) => new Date(updatedAt) < since;
	const read = await readToEnd(
		async (cursor) => {
			const ofPage = { ...variables, cursor } as Variables & { cursor?: string };
			const { data } = await apollo.query({ query, variables: ofPage, fetchPolicy: "no-cache" });
			if (!data?.records) throw new Error("The service hasn't told what there is");
			return data.records;
		},
		(found) => found.some(isOlder),
	);
	return read.filter((one) => !isOlder(one));
}

interface Dated {
	createdAt: string;
	updatedAt: string;
}

/**
 * The records that match everything that was sent, and then those that were changed since they were created: a
 * colleague may have corrected what was sent.
 */
export function likeliestFirst<Node extends Dated>(
	records: readonly Node[],
	isAlike: (record: Node) => boolean,
): Node[] {
	const wasChanged = ({ createdAt, updatedAt }: Node) =>
		+new Date(updatedAt) - +new Date(createdAt) > 1000;
	return [
		...records.filter(isAlike),
		...records.filter((record) => !isAlike(record) && wasChanged(record)),
	];
}

interface NewWork extends Dated {
	id: string;
	title: string | null;
	lineItems: { nodes: Lines };
}

interface Sent<Node> {
	since: Date;
	title?: string | null;
	lineItems: Lines | null | undefined;
	/** Whether the record has the same client or property. */
	isFor: (record: Node) => boolean;
}

/** Fetches the new invoices, jobs, quotes or requests, those with the title and lines that were sent first. */
export async function findNew<Node extends NewWork, Variables extends object>(
	apollo: ApolloClient,
	question: Question<Node, Variables>,
	{ since, title, lineItems, isFor }: Sent<Node>,
): Promise<Node[]> {
	const all = await readNewest(apollo, question, since);
	return likeliestFirst(
		all.filter(isFor),
		(record) =>
			isSameText(record.title, title) && haveSameLines(record.lineItems.nodes, lineItems ?? []),
	);
}
