import type { IntlFormatters } from "react-intl";
import { getAddressLine } from "@/features/Schedule";
import { messages } from "./messages";
import type { ScheduleCard } from "./scheduleCards";

type TitledCard = Pick<
	ScheduleCard,
	| "typename"
	| "title"
	| "isDefaultTitle"
	| "jobTitle"
	| "clientName"
	| "isComplete"
	| "incompleteJobFormsCount"
>;

/** The visit is complete, but its forms aren't. */
export const shouldDisplayJobFormIncompleteWarning = ({
	isComplete,
	incompleteJobFormsCount,
}: Pick<TitledCard, "isComplete" | "incompleteJobFormsCount">): boolean =>
	isComplete && incompleteJobFormsCount > 0;

/** The job's title replaces a default title. */
function computeTitle({ typename, title, isDefaultTitle, jobTitle, clientName }: TitledCard) {
	const isDefault =
		isDefaultTitle || (typename === "assessment" && title === `Request for ${clientName}`);
	return isDefault ? jobTitle : title;
}

export function getDisplayText(
	card: TitledCard,
	formatMessage: IntlFormatters<string>["formatMessage"],
): string {
	if (shouldDisplayJobFormIncompleteWarning(card))
		return formatMessage(
			card.incompleteJobFormsCount > 1 ? messages.jobFormsIncomplete : messages.jobFormIncomplete,
		);
	const { clientName = "" } = card;
	const fallback =
		card.typename === "visit" ? messages.defaultVisitTitle : messages.defaultAssessmentTitle;
	return computeTitle(card) || formatMessage(fallback, { clientName });
}

/** The client, unless the title says who it is, and where to go. */
export function getPlaceLines(
	card: Pick<ScheduleCard, "clientName" | "property">,
	title: string,
): string[] {
	const { clientName = "" } = card;
	const address = getAddressLine(card);
	return [address && title.includes(clientName) ? "" : clientName, address].filter(Boolean);
}
