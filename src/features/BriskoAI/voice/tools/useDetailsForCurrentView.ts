/*
 * Builds the text that tells the model which screen the user is on, with the open record, the app
 * state and the shown date where they apply. Each request notes the tool that asked. When the
 * navigation state, date, time zone or app state changes, the client is told to invalidate the
 * calls of the noted tools, and the notes start again from empty.
 */
import { format } from "date-fns";
import { useEffect, useRef } from "react";
import { useAccountDateInfo } from "@/hooks/useAccountFormats";
import { useNavigationRefState } from "@/hooks/useCurrentRoute";
import {
	FLAT_NAV_SCHEDULE_TAB_ROUTE,
	SCHEDULE_ROUTE,
	SCHEDULE_TAB_ROUTE,
	TIMESHEET_ROUTE,
	TIMESHEET_TAB_ROUTE,
} from "@/navigation/routes";
import { useSelectedDate } from "@/providers/SessionStore";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import { useRouteDetails } from "../routeContext";
import { convertTimestampsToAccountTimeZone } from "./accountLocalTime";
import type { ToolName } from "./catalogue";
import { shorten } from "./shorten";

/**
 * Screens that show the selected date. The type allows undefined so that `includes` accepts a
 * current route that isn't known yet.
 */
const routesWithDate: (string | undefined)[] = [
	TIMESHEET_TAB_ROUTE,
	TIMESHEET_ROUTE,
	SCHEDULE_TAB_ROUTE,
	FLAT_NAV_SCHEDULE_TAB_ROUTE,
	SCHEDULE_ROUTE,
];

/** Together, they fit into one answer to the model. */
const MAX_RECORD_LENGTH = 8000;
/**
 * With the 8000 for the record, this leaves about 1000 of the 10,000 characters for the sentences
 * around them.
 */
const MAX_APP_STATE_LENGTH = 1000;

/**
 * A replacer for `JSON.stringify`, which leaves out a key when it gets undefined for it.
 */
const omitTypeNames = (key: string, value: unknown) => (key === "__typename" ? undefined : value);

/** Describes the screen to the model, and tells the model when the description is outdated. */
export function useDetailsForCurrentView() {
	const { client } = useBriskoAIVoice();
	const { timeZoneName } = useAccountDateInfo();
	const [selectedDate] = useSelectedDate();
	const navigation = useNavigationRefState();
	const { currentRouteName, openRecord, readObjectDetails, relevantAppState } = useRouteDetails();
	// Compared as text, so a new object with the same content doesn't outdate the description.
	const appState = JSON.stringify(relevantAppState);
	/** The tools that have described the current screen. */
	const describingToolsRef = useRef(new Set<ToolName>());

	// biome-ignore lint/correctness/useExhaustiveDependencies: a change of any of these outdates the description
	useEffect(() => {
		const invalidateDescriptions = () => {
			// Without a description since the last change, the model holds nothing outdated, so
			// the client isn't called.
			if (describingToolsRef.current.size)
				client.invalidateFunctionCalls([...describingToolsRef.current]);
			describingToolsRef.current.clear();
		};
		// Returned as the cleanup and not run at once: it concerns the descriptions given before a
		// change, and also runs on unmount. The date is a dependency as a number, since equal
		// `Date` objects would still differ.
		return invalidateDescriptions;
	}, [client, navigation, +selectedDate, timeZoneName, appState]);

	const getRouteDescription = (toolName: ToolName): string => {
		describingToolsRef.current.add(toolName);
		const lines: string[] = [];
		if (currentRouteName) lines.push(`The user is on ${currentRouteName}.`);

		const record = readObjectDetails();
		if (Object.keys(record).length > 0) {
			// The round trip through JSON removes the type names at every depth and yields a
			// separate copy.
			const details: object = JSON.parse(JSON.stringify(record, omitTypeNames));
			const localDetails = convertTimestampsToAccountTimeZone(details, timeZoneName);
			const detailsText = JSON.stringify(shorten(localDetails, MAX_RECORD_LENGTH));
			lines.push(`Details for the ${openRecord.__typename}:\n${detailsText}`);
		} else if (openRecord.objectId) {
			lines.push(
				`It shows the ${openRecord.__typename} with the ID ${openRecord.objectId}. Its details are still on their way: call this tool again when you need them.`,
			);
		}

		// This is the text of a state without entries, which isn't worth a line.
		if (appState !== "{}") {
			const appStateText = JSON.stringify(shorten(relevantAppState, MAX_APP_STATE_LENGTH));
			lines.push(`Relevant application state for the ${currentRouteName}:\n${appStateText}`);
		}
		if (routesWithDate.includes(currentRouteName)) {
			const dateText = format(selectedDate, "MMMM d, yyyy");
			lines.push(`The date being shown in the ${currentRouteName} view is ${dateText}.`);
		}
		return lines.join("\n");
	};
	return { getRouteDescription };
}
