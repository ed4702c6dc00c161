import type { MappedTimesheetEntry } from "../../utils/mapTimesheetEntries";

export type FadingLine = "GRADIENT_FADE_TO_TOP" | "GRADIENT_FADE_TO_BOTTOM";
export type LineType = FadingLine | "SOLID";

/**
 * The line fades at the side where the entry extends beyond the day: at the bottom for its start, at the top for its
 * end.
 */
export function getLineTypeForTimeline({
	startedBeforeDateInView,
	continuesBeyondDateInView,
}: Pick<MappedTimesheetEntry, "startedBeforeDateInView" | "continuesBeyondDateInView">): LineType {
	if (startedBeforeDateInView) return "GRADIENT_FADE_TO_BOTTOM";
	return continuesBeyondDateInView ? "GRADIENT_FADE_TO_TOP" : "SOLID";
}
