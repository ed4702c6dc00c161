import { useNavAppTool } from "./useNavAppTool";
import { useNavigationTools } from "./useNavigationTools";
import { usePhoneAppTool } from "./usePhoneAppTool";
import { useScheduleViewSubNavigationTools } from "./useScheduleViewSubNavigationTools";
import { useSetTimesheetDateTool } from "./useSetTimesheetDateTool";

/** All that the assistant can do in the app while somebody talks with it. */
export function useVoiceAITools(): void {
	useNavigationTools();
	useNavAppTool();
	useScheduleViewSubNavigationTools();
	usePhoneAppTool();
	useSetTimesheetDateTool();
}
