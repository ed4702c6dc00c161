import type { LinkedWorkObject } from "@/components/LinkedWorkObjects";
import type { Invoice } from "../hooks";

/** Whether the tab shows a section: it has content, or the user may add some. */
export function showElement(value: unknown, canEdit: boolean, condition = true): boolean {
	if (!condition) return false;
	const hasContent = Array.isArray(value) ? value.length > 0 : Boolean(value);
	return canEdit || hasContent;
}

/** Several jobs may have been made from the same quote or request. */
function withoutDuplicates<Item extends { id: string }>(items: readonly (Item | null)[]): Item[] {
	const itemsById = new Map<string, Item>();
	for (const item of items) {
		if (item) itemsById.set(item.id, item);
	}
	return [...itemsById.values()];
}

/** The jobs that the invoice bills, with the quotes and requests that they were made from. */
export function getLinkedObjects(
	{ jobs }: Pick<Invoice, "jobs">,
	{ canViewQuotes, canViewRequests }: { canViewQuotes: boolean; canViewRequests: boolean },
): LinkedWorkObject[] {
	const invoicedJobs = jobs?.nodes ?? [];
	const requests = canViewRequests
		? withoutDuplicates(invoicedJobs.map(({ request }) => request))
		: [];
	const quotes = canViewQuotes ? withoutDuplicates(invoicedJobs.map(({ quote }) => quote)) : [];
	return [
		...requests.map((request) => ({ ...request, __typename: "Request" as const })),
		...quotes.map((quote) => ({ ...quote, __typename: "Quote" as const })),
		...invoicedJobs.map((job) => ({ ...job, __typename: "Job" as const })),
	];
}
