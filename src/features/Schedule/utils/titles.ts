import type { IconName } from "@/tessaline";
import type { ScheduledItem } from "./toScheduledItem";

type TitledItem = Pick<
	ScheduledItem,
	"title" | "isDefaultTitle" | "jobTitle" | "clientName" | "property"
>;

export const computeIcon = ({
	jobSource,
}: Pick<ScheduledItem, "jobSource">): IconName | undefined =>
	jobSource === "ONLINE_BOOKING" ? "onlineBooking" : undefined;

/** A default title is replaced by the job's, or else by the client's name. */
export function computePrimaryTitle(item: TitledItem): string | undefined {
	if (!item.isDefaultTitle) return item.title ?? undefined;
	return item.jobTitle || item.clientName;
}

interface LocatedItem {
	property?: { name?: string | null; address?: { street?: string | null } | null } | null;
}

const getStreet = ({ property }: LocatedItem) => property?.address?.street ?? undefined;

/** "Cottage • 12 Elm St", or the street alone. */
export const getAddressLine = (item: LocatedItem): string =>
	[item.property?.name, getStreet(item)].filter(Boolean).join(" • ");

export function computeAnytimeTitles(item: TitledItem) {
	const primaryTitle = computePrimaryTitle(item);
	const secondaryTitle = primaryTitle === item.clientName ? getStreet(item) : item.clientName;
	return { primaryTitle, secondaryTitle };
}

/** The texts of a block in the day grid; each line only if it adds something. */
export function computeScheduleColumnTitles({ scheduledItem }: { scheduledItem: TitledItem }) {
	const primaryTitle = computePrimaryTitle(scheduledItem);
	const { clientName } = scheduledItem;
	if (!getStreet(scheduledItem)) return { primaryTitle, secondaryTitle: "", tertiaryTitle: "" };
	const address = getAddressLine(scheduledItem);
	if (clientName === primaryTitle)
		return { primaryTitle, secondaryTitle: clientName ? address : "", tertiaryTitle: "" };
	return { primaryTitle, secondaryTitle: clientName ?? "", tertiaryTitle: address };
}
