import type { LinkedWorkObject } from "@/components/LinkedWorkObjects";
import type { Invoice } from "../hooks";

/** Whether a section has a place on the tab: it says something, or the person may fill it in. */
export const showElement = (value: unknown, canEdit: boolean, condition = true): boolean =>
	condition && (canEdit || (Array.isArray(value) ? value.length > 0 : Boolean(value)));

const withoutDoubles = <Item extends { id: string }>(items: readonly (Item | null)[]): Item[] => [
	...new Map(items.flatMap((item) => (item ? [[item.id, item] as const] : []))).values(),
];

/** The jobs that the invoice bills, and the quotes and requests that those began with. */
export function getLinkedObjects(
	{ jobs }: Pick<Invoice, "jobs">,
	{ canViewQuotes, canViewRequests }: { canViewQuotes: boolean; canViewRequests: boolean },
): LinkedWorkObject[] {
	const all = jobs?.nodes ?? [];
	const requests = canViewRequests ? withoutDoubles(all.map(({ request }) => request)) : [];
	const quotes = canViewQuotes ? withoutDoubles(all.map(({ quote }) => quote)) : [];
	return [
		...requests.map((request) => ({ ...request, __typename: "Request" as const })),
		...quotes.map((quote) => ({ ...quote, __typename: "Quote" as const })),
		...all.map((job) => ({ ...job, __typename: "Job" as const })),
	];
}
