import type { ApolloClient } from "@apollo/client";
import { parse } from "graphql";
import { type Page, readToEnd } from "./readToEnd";

/** Where lines stand: the field that gives the record, that of its lines, and what only they know. */
const places = {
	invoice: ["invoice", "lineItems(", "jobLineItem { id }"],
	job: ["job", "lineItems(", ""],
	request: ["request", "lineItems(", ""],
	quote: ["quote", "lineItems(", ""],
	/** Without what the client has left out. */
	agreedQuote: ["quote", "lineItems(approvedLineItems: true, ", ""],
} as const;

const moreLines = ([field, lines, ownFields]: (typeof places)[keyof typeof places]) =>
	parse(`
			query MoreLines($id: EncodedId!, $cursor: String, $canViewPricing: Boolean!) {
				record: ${field}(id: $id) {
					id
					lineItems: ${lines}first: 100, after: $cursor) {
						nodes {
							id
							name
							description
							quantity
							unitPrice @include(if: $canViewPricing)
							category
							taxable
							${ownFields}
						}
						pageInfo {
							hasNextPage
							endCursor
						}
					}
				}
			}
	`);

/** All lines of a record that has come with the first page of them. */
export const readLines = <Line>(
	apollo: ApolloClient,
	place: keyof typeof places,
	{ id, lineItems }: { id: string; lineItems: Page<Line> },
	canViewPricing = true,
): Promise<Line[]> =>
	readToEnd(async (cursor) => {
		if (!cursor) return lineItems;
		const { data } = await apollo.query<{ record: { lineItems: Page<Line> } | null }>({
			query: moreLines(places[place]),
			variables: { id, cursor, canViewPricing },
			fetchPolicy: "no-cache",
		});
		return data?.record?.lineItems ?? { nodes: [], pageInfo: { hasNextPage: false } };
	});
