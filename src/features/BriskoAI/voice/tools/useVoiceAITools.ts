import { useDelegateTools } from "../delegate/useDelegateTools";
import { useCreateFeedbackTool } from "./useCreateFeedbackTool";
import { useDisputeTool } from "./useDisputeTool";
import { type EndingToolProps, useEndConversationTool } from "./useEndConversationTool";
import { useFormTools } from "./useFormTools";
import { useNavAppTool } from "./useNavAppTool";
import { useNavigationTools } from "./useNavigationTools";
import { usePhoneAppTool } from "./usePhoneAppTool";
import { useScheduleLookupTool } from "./useScheduleLookupTool";
import { useScheduleViewSubNavigationTools } from "./useScheduleViewSubNavigationTools";
import { useScreenReaderTool } from "./useScreenReaderTool";
import { useSetTimesheetDateTool } from "./useSetTimesheetDateTool";

interface Conversation extends EndingToolProps {
	conversationUuid: string | undefined;
}

/** All tools that the assistant has during a spoken conversation. */
export function useVoiceAITools({ stopVoiceChat, conversationUuid }: Conversation): void {
	useScreenReaderTool();
	useDelegateTools();
	useFormTools();
	useNavigationTools();
	useNavAppTool();
	useScheduleViewSubNavigationTools();
	usePhoneAppTool();
	useSetTimesheetDateTool();
	useScheduleLookupTool();
	useCreateFeedbackTool(conversationUuid);
	useDisputeTool({ stopVoiceChat });
	useEndConversationTool({ stopVoiceChat });
}
