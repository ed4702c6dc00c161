import type { IntlFormatters } from "react-intl";
import { messages } from "./messages";
import type { ScheduleCard } from "./scheduleCards";

type Titled = Pick<
	ScheduleCard,
	| "typename"
	| "title"
	| "isDefaultTitle"
	| "jobTitle"
	| "clientName"
	| "isComplete"
	| "incompleteJobFormsCount"
>;

/** Somebody has completed the visit and left its forms. */
export const shouldDisplayJobFormIncompleteWarning = ({
	isComplete,
	incompleteJobFormsCount,
}: Pick<Titled, "isComplete" | "incompleteJobFormsCount">): boolean =>
	isComplete && incompleteJobFormsCount > 0;

/** A title that nobody has chosen gives way to that of the job. */
function computeTitle({ typename, title, isDefaultTitle, jobTitle, clientName }: Titled) {
	const isDefault =
		isDefaultTitle || (typename === "assessment" && title === `Request for ${clientName}`);
	return isDefault ? jobTitle : title;
}

export function getDisplayText(
	card: Titled,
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
