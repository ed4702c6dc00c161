import {
	TYPE_CLIENT,
	TYPE_INVOICE,
	TYPE_JOB,
	TYPE_QUOTE,
	TYPE_REQUEST,
	TYPE_TASK,
	TYPE_VISIT,
} from "@/navigation/routes";
import type { ActivityFeedItem } from "../../hooks/useActivityFeedData";

/** By the names that the service's links have for them. */
const recordKinds = {
	clients: TYPE_CLIENT,
	invoices: TYPE_INVOICE,
	jobs: TYPE_JOB,
	quotes: TYPE_QUOTE,
	work_requests: TYPE_REQUEST,
	basic_tasks: TYPE_TASK,
	visits: TYPE_VISIT,
} as const;
type RecordKind = (typeof recordKinds)[keyof typeof recordKinds];

type ActivityFeedLink = Pick<
	ActivityFeedItem,
	"linkType" | "linkId" | "deepLink" | "type" | "additionalData"
>;

/** A review is read in the web application. */
export const isTouchableReviewActivity = ({ deepLink, type }: ActivityFeedLink): boolean =>
	Boolean(deepLink) && type === "review";

export const isTouchable = (item: ActivityFeedLink): boolean =>
	Boolean(item.linkType && item.linkId) || isTouchableReviewActivity(item);

function findRecordKind(linkType: string | null): RecordKind | undefined {
	const isKnown = linkType !== null && Object.hasOwn(recordKinds, linkType);
	return isKnown ? recordKinds[linkType as keyof typeof recordKinds] : undefined;
}

/** The record that an entry points to, by its plain id; undefined for a type that the app doesn't know. */
export function findLinkedRecord(
	item: ActivityFeedLink,
): { kind: RecordKind; id: string } | undefined {
	const kind = findRecordKind(item.linkType);
	if (!kind || !item.linkId) return undefined;
	const visitId = item.additionalData?.visitId;
	// A plain id doesn't tell its type: a visit's id may only open a visit.
	const isVisitOfJob = kind === TYPE_JOB && item.type === "visit";
	const isVisit = kind === TYPE_VISIT || isVisitOfJob;
	if (visitId && isVisit) return { kind: TYPE_VISIT, id: visitId };
	return { kind, id: item.linkId };
}
