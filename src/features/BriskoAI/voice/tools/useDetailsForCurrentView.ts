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

const routesWithDate: (string | undefined)[] = [
	TIMESHEET_TAB_ROUTE,
	TIMESHEET_ROUTE,
	SCHEDULE_TAB_ROUTE,
	FLAT_NAV_SCHEDULE_TAB_ROUTE,
	SCHEDULE_ROUTE,
];

const omitTypeNames = (key: string, value: unknown) => (key === "__typename" ? undefined : value);

/** Describes the screen to the model, and tells the model when the description is outdated. */
export function useDetailsForCurrentView() {
	const { client } = useBriskoAIVoice();
	const { timeZoneName } = useAccountDateInfo();
	const [selectedDate] = useSelectedDate();
	const navigation = useNavigationRefState();
	const { currentRouteName, openRecord, readObjectDetails, relevantAppState } = useRouteDetails();
	const appState = JSON.stringify(relevantAppState);
	/** The tools that have described the current screen. */
	const describingToolsRef = useRef(new Set<ToolName>());

	// biome-ignore lint/correctness/useExhaustiveDependencies: a change of any of these outdates the description
	useEffect(
		() => () => {
			if (describingToolsRef.current.size)
				client.invalidateFunctionCalls([...describingToolsRef.current]);
			describingToolsRef.current.clear();
		},
		[client, navigation, +selectedDate, timeZoneName, appState],
	);

	const getRouteDescription = (toolName: ToolName): string => {
		describingToolsRef.current.add(toolName);
		const record = readObjectDetails();
		const details: object = JSON.parse(JSON.stringify(record, omitTypeNames));
		return [
			currentRouteName && `The user is on ${currentRouteName}.`,
			openRecord.objectId &&
				!Object.keys(record).length &&
				`It shows the ${openRecord.__typename} with the ID ${openRecord.objectId}. Its details are still on their way: call this tool again when you need them.`,
			Object.keys(record).length > 0 &&
				`Details for the ${openRecord.__typename}:\n${JSON.stringify(shorten(convertTimestampsToAccountTimeZone(details, timeZoneName), 8000))}`,
			appState !== "{}" &&
				`Relevant application state for the ${currentRouteName}:\n${JSON.stringify(shorten(relevantAppState, 1000))}`,
			routesWithDate.includes(currentRouteName) &&
				`The date being shown in the ${currentRouteName} view is ${format(selectedDate, "MMMM d, yyyy")}.`,
		]
			.filter(Boolean)
			.join("\n");
	};
	return { getRouteDescription };
}
