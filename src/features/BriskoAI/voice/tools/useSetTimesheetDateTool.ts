import { TIMESHEET_ROUTE } from "@/navigation/routes";
import { useSelectedDate } from "@/providers/SessionStore";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import { isScreenVisible } from "../openScreen";
import { TOOL_NAMES } from "./catalogue";
import { navigateToTimesheetRoute } from "./navigateToRecord";
import { DATE_FORMAT, parseDay } from "./parseDay";
import type { ToolDefinition } from "./ToolManager";
import { buildToolError, reportNavigation, toNonEmptyText, useTool } from "./useTool";

const setTimesheetDateDefinition: ToolDefinition = {
	name: TOOL_NAMES.SET_TIMESHEET_VIEW_DATE_TOOL_NAME,
	description: "Change the date being shown in the timesheet view",
	parameters: {
		type: "object",
		properties: {
			date: {
				type: "string",
				description:
					"The date to select in the timesheet view in yyyy-MM-dd format. For example, '2025-03-31'",
				examples: ["2023-01-01", "2024-12-31", "2025-04-24"],
				pattern: "^[0-9]{4}-[0-9]{2}-[0-9]{2}$",
			},
		},
		required: ["date"],
	},
};

export function useSetTimesheetDateTool(): void {
	const navigator = useBriskoAIVoice().toolManager.getNavigation();
	const [, setSelectedDate] = useSelectedDate();
	useTool(setTimesheetDateDefinition, async ({ date }) => {
		const day = parseDay(toNonEmptyText(date) ?? "");
		if (!day) return buildToolError(`${date} is no date in ${DATE_FORMAT} format`);
		const isTimesheetVisible = () => isScreenVisible(TIMESHEET_ROUTE);
		const wasOpened = isTimesheetVisible() || navigateToTimesheetRoute(navigator);
		const navigationResult = await reportNavigation(wasOpened, isTimesheetVisible);
		if (navigationResult.ok) setSelectedDate(day);
		return navigationResult;
	});
}
