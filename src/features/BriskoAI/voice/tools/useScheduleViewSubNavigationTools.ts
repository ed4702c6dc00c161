import { SCHEDULE_ROUTE, SCHEDULE_TAB_ROUTE } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { SelectedScheduleView } from "@/providers/ScheduleStore";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import { isScreenVisible } from "../openScreen";
import { TOOL_NAMES } from "./catalogue";
import { DATE_FORMAT, parseDay } from "./parseDay";
import { performUsersLookup } from "./performUsersLookup";
import type { ToolDefinition } from "./ToolManager";
import { buildToolError, reportNavigation, toNonEmptyText, useTool } from "./useTool";

const scheduleViewSubNaviationDefinition = (canManageSchedule = true): ToolDefinition => ({
	name: TOOL_NAMES.NAVIGATE_TO_SCHEDULE_SUBVIEW_TOOL_NAME,
	description: [
		"Navigate to a specific subview within ScheduleView.",
		`For schedule or calendar requests, go to the 'Schedule' view — unless the user wants to know about an upcoming visit or task, which should use the ${TOOL_NAMES.NAVIGATE_TO_RECORD_TOOL_NAME} tool.`,
		"'Timesheet' is separate from 'Schedule' and only for clocking in/out or viewing colleagues' timesheets.",
		"If the user requests a subview of 'Schedule', include a 'subview' parameter.",
		canManageSchedule
			? `If the user asks to see someone's schedule, include the person's ID (from system context) as 'selectedAssignedUser' and do not use the ${TOOL_NAMES.DELEGATE_TOOL_NAME} tool.`
			: "IMPORTANT: This user does NOT have permission to view other team members' schedules. Only navigate to their own schedule.",
		"If the user also specified a date, include a 'selectedDate' parameter.",
	].join("\n"),
	parameters: {
		type: "object",
		properties: {
			view: { type: "string", value: SCHEDULE_TAB_ROUTE },
			subView: { type: "string", enum: Object.values(SelectedScheduleView) },
			selectedAssignedUser: {
				type: "string",
				description:
					"The employee ID of another user to see their schedule (use ID from system context)",
			},
			selectedDate: {
				type: "string",
				description: `The date to select in the schedule view, in ${DATE_FORMAT} format`,
			},
		},
		required: ["view"],
	},
});

/** Opens the schedule for a given day, view and person. */
export function useScheduleViewSubNavigationTools(): void {
	const { can } = useAuthorize();
	const canManageSchedule = can("manageSchedule");
	const navigator = useBriskoAIVoice().toolManager.getNavigation();

	useTool(scheduleViewSubNaviationDefinition(canManageSchedule), async (toolArguments) => {
		const selectedDate = toNonEmptyText(toolArguments.selectedDate);
		// The model may also send a date with a time: only the date counts.
		const day = selectedDate?.split("T")[0];
		if (day && !parseDay(day))
			return buildToolError(`${selectedDate} is no date in ${DATE_FORMAT} format`);
		const subView = Object.values(SelectedScheduleView).find(
			(view) => view === toolArguments.subView,
		);

		const userId = toNonEmptyText(toolArguments.selectedAssignedUser);
		let selectedUser: { id: string; name: { full: string } } | undefined;
		if (userId) {
			if (!canManageSchedule)
				return buildToolError("You don't have permission to view other team members' schedules");
			const { users, error } = await performUsersLookup();
			if (error || !users.length) return buildToolError("Could not look up users");
			const user = users.find(({ id }) => id === userId);
			if (!user) return buildToolError(`User with ID ${userId} not found`);
			selectedUser = { id: user.id, name: { full: user.name.full } };
		}
		const params = { subView, selectedUser, selectedDate: day, usingVoiceNav: true };
		return reportNavigation(
			navigator.open(SCHEDULE_TAB_ROUTE, { screen: SCHEDULE_ROUTE, params }),
			() => isScreenVisible(SCHEDULE_ROUTE),
		);
	});
}
