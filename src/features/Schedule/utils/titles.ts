import type { IconName } from "@/tessaline";
import type { ScheduledItem } from "./toScheduledItem";

type Titled = Pick<
	ScheduledItem,
	"title" | "isDefaultTitle" | "jobTitle" | "clientName" | "property"
>;

export const computeIcon = ({
	jobSource,
}: Pick<ScheduledItem, "jobSource">): IconName | undefined =>
	jobSource === "ONLINE_BOOKING" ? "onlineBooking" : undefined;

/** A default title is replaced by the job's, or else by the client's name. */
export function computePrimaryTitle(item: Titled): string | undefined {
	if (!item.isDefaultTitle) return item.title ?? undefined;
	return item.jobTitle || item.clientName;
}

interface Placed {
	property?: { name?: string | null; address?: { street?: string | null } | null } | null;
}

const streetOf = ({ property }: Placed) => property?.address?.street ?? undefined;

/** "Cottage • 12 Elm St", or the street alone. */
export const addressLine = (item: Placed): string =>
	[item.property?.name, streetOf(item)].filter(Boolean).join(" • ");

export function computeAnytimeTitles(item: Titled) {
	const primaryTitle = computePrimaryTitle(item);
	const secondaryTitle = primaryTitle === item.clientName ? streetOf(item) : item.clientName;
	return { primaryTitle, secondaryTitle };
}

/** The texts of a block in the day grid; each line only if it adds something. */
export function computeScheduleColumnTitles({ scheduledItem }: { scheduledItem: Titled }) {
	const primaryTitle = computePrimaryTitle(scheduledItem);
	const { clientName } = scheduledItem;
	const isNamed = clientName === primaryTitle;
	if (!streetOf(scheduledItem)) return { primaryTitle, secondaryTitle: "", tertiaryTitle: "" };
	const address = addressLine(scheduledItem);
	return {
		primaryTitle,
		secondaryTitle: clientName ? (isNamed ? address : clientName) : "",
		tertiaryTitle: isNamed ? "" : address,
	};
}
