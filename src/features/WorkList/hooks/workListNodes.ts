import type {
	ClientResultFragment,
	InvoiceResultFragment,
	JobResultFragment,
	PropertyResultFragment,
	QuoteResultFragment,
	RequestResultFragment,
} from "./queries.generated";

/** A record that the lists and the search return. */
export type WorkListNode =
	| ({ __typename: "Client" } & ClientResultFragment)
	| ({ __typename: "Invoice" } & InvoiceResultFragment)
	| ({ __typename: "Job" } & JobResultFragment)
	| ({ __typename: "Property" } & PropertyResultFragment)
	| ({ __typename: "Quote" } & QuoteResultFragment)
	| ({ __typename: "Request" } & RequestResultFragment);

interface WorkListResult {
	nodes?: WorkListNode[];
	pageInfo?: { hasNextPage?: boolean } | null;
}

/** The list inside a query's result: each query selects one. */
export function findWorkList(data: unknown): WorkListResult | undefined {
	const fields = Object.values(data ?? {}) as (WorkListResult | null)[];
	return fields.find((field) => field?.nodes) ?? undefined;
}

export const nodesOf = (data: unknown): readonly WorkListNode[] => findWorkList(data)?.nodes ?? [];
