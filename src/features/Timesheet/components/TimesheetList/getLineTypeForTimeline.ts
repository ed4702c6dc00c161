import type { MappedTimesheetEntry } from "../../utils/mapTimesheetEntries";

export type FadingLine = "GRADIENT_FADE_TO_TOP" | "GRADIENT_FADE_TO_BOTTOM";
export type LineType = FadingLine | "SOLID";

/** The line fades where the entry extends beyond the day. Its start is at the bottom, its end at the top. */
export function getLineTypeForTimeline({
	startedBeforeDateInView,
	continuesBeyondDateInView,
}: Pick<MappedTimesheetEntry, "startedBeforeDateInView" | "continuesBeyondDateInView">): LineType {
	if (startedBeforeDateInView) return "GRADIENT_FADE_TO_BOTTOM";
	return continuesBeyondDateInView ? "GRADIENT_FADE_TO_TOP" : "SOLID";
}
