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

/** How the service names the types of records. */
const kinds = {
	clients: TYPE_CLIENT,
	invoices: TYPE_INVOICE,
	jobs: TYPE_JOB,
	quotes: TYPE_QUOTE,
	work_requests: TYPE_REQUEST,
	basic_tasks: TYPE_TASK,
	visits: TYPE_VISIT,
} as const;
type Kind = (typeof kinds)[keyof typeof kinds];

type Link = Pick<ActivityFeedItem, "linkType" | "linkId" | "deepLink" | "type" | "additionalData">;

/** A review is read in the web application. */
export const isTouchableReviewActivity = ({ deepLink, type }: Link): boolean =>
	Boolean(deepLink) && type === "review";

export const isTouchable = (item: Link): boolean =>
	Boolean(item.linkType && item.linkId) || isTouchableReviewActivity(item);

/** The record that an entry points to, by its plain id; undefined for a type that the app doesn't know. */
export function feedTarget(item: Link): { kind: Kind; id: string } | undefined {
	const { linkType, linkId, type } = item;
	const kind = Object.hasOwn(kinds, linkType ?? "") && kinds[linkType as keyof typeof kinds];
	if (!kind || !linkId) return undefined;
	const visitId = item.additionalData?.visitId;
	// A plain id doesn't tell its type: a visit's id may only open a visit.
	const isVisit = kind === TYPE_VISIT || (kind === TYPE_JOB && type === "visit");
	return visitId && isVisit ? { kind: TYPE_VISIT, id: visitId } : { kind, id: linkId };
}
