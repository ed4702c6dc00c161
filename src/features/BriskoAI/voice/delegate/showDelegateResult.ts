import type { Navigator } from "../Navigator";
import { refreshCurrentView } from "../openScreen";
import { navigateToTimesheetRoute } from "../tools/navigateToRecord";
import { hasScreen, showRecord } from "../tools/showRecord";
import { voiceTelemetry } from "../voiceTelemetry";
import type { DelegateResult } from "./subscribeToDelegate";

type Reference = NonNullable<DelegateResult["references"]>[number];

/** The first referenced record that has a screen. */
export const findReferenceWithScreen = ({ references }: DelegateResult): Reference | undefined =>
	references?.find(({ type }) => type === "TimeSheetEntry" || hasScreen(type));

/** Opens the record, and returns whether it is shown. */
export async function navigateFromDelegateReferences(
	reference: Reference | undefined,
	navigator: Navigator,
): Promise<{ isOnScreen?: boolean }> {
	if (!reference) return {};
	if (reference.type === "TimeSheetEntry")
		return { isOnScreen: navigateToTimesheetRoute(navigator) };
	if (!reference.encodedId) return {};
	return { isOnScreen: await showRecord(navigator, reference.type, reference.encodedId) };
}

/** Refetches the open screen, which may show what the task has just changed. */
export function refreshChangedScreen({ references }: DelegateResult): void {
	if (!references?.[0]?.encodedId) return;
	refreshCurrentView().catch((error) =>
		voiceTelemetry.recordError("AiAssistantResult refreshCurrentView error", error),
	);
}
