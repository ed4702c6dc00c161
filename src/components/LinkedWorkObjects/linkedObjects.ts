import type { JobStatusTypeEnum, QuoteStatusTypeEnum } from "@/graphql/enums";
import { JOB_VIEW_ROUTE, open, QUOTE_VIEW_ROUTE, REQUEST_VIEW_ROUTE } from "@/navigation/routes";
import type { IconName } from "@/tessaline";

export const LinkedWorkObjectRelations = {
	CREATED_FROM: "createdFrom",
	USED_FOR: "usedFor",
} as const;
export type LinkedWorkObjectRelation =
	(typeof LinkedWorkObjectRelations)[keyof typeof LinkedWorkObjectRelations];

export const LINKED_OBJECT_REQUEST = "Request";
export const LINKED_OBJECT_QUOTE = "Quote";
export const LINKED_OBJECT_JOB = "Job";
/** The order in which the kinds are shown. */
export const AllLinkedWorkObjectTypenames = [
	LINKED_OBJECT_REQUEST,
	LINKED_OBJECT_QUOTE,
	LINKED_OBJECT_JOB,
] as const;
export type LinkedWorkObjectTypename = (typeof AllLinkedWorkObjectTypenames)[number];

interface LinkedRequest {
	__typename: typeof LINKED_OBJECT_REQUEST;
	id: string;
	title?: string | null;
}
interface LinkedQuote {
	__typename: typeof LINKED_OBJECT_QUOTE;
	id: string;
	quoteNumber: string | number;
	quoteStatus: QuoteStatusTypeEnum;
	title?: string | null;
	/** Only for users who may see prices. */
	amounts?: { total?: number | null } | null;
}
interface LinkedJob {
	__typename: typeof LINKED_OBJECT_JOB;
	id: string;
	jobNumber: string | number;
	jobStatus: JobStatusTypeEnum;
	title?: string | null;
	/** Only for users who may see prices. */
	total?: number | null;
}
export type LinkedWorkObject = LinkedRequest | LinkedQuote | LinkedJob;

const icons: Record<LinkedWorkObjectTypename, IconName> = {
	Request: "request",
	Quote: "quote",
	Job: "job",
};
export const workObjectTypeToIcon = (typename: LinkedWorkObjectTypename): IconName =>
	icons[typename];

export const numberOf = (object: LinkedWorkObject): string | number | undefined => {
	if (object.__typename === LINKED_OBJECT_QUOTE) return object.quoteNumber;
	return object.__typename === LINKED_OBJECT_JOB ? object.jobNumber : undefined;
};

export function openLinkedObject({ __typename, id }: LinkedWorkObject): void {
	if (__typename === LINKED_OBJECT_JOB) open(JOB_VIEW_ROUTE, { jobId: id });
	else if (__typename === LINKED_OBJECT_QUOTE) open(QUOTE_VIEW_ROUTE, { quoteId: id });
	else open(REQUEST_VIEW_ROUTE, { requestId: id });
}
