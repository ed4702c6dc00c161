import { TOOL_NAMES } from "./catalogue";
import type { ToolDefinition } from "./ToolManager";
import { useDetailsForCurrentView } from "./useDetailsForCurrentView";
import { useTool } from "./useTool";

const screenReaderDefinition: ToolDefinition = {
	name: TOOL_NAMES.SCREEN_READER_TOOL_NAME,
	completesConversationalDialogue: false,
	description: [
		"Gives information about the view currently on the screen, including the name of the object or route being viewed and basic details such as the date shown.",
		"The view can change at any time: call this tool whenever you need information about the current view, and each time the user asks about it. A result can be outdated right after the call.",
		`It does not return all details of the displayed object. For information that is not displayed, use the ${TOOL_NAMES.DELEGATE_TOOL_NAME} tool.`,
		'When the user refers to "this <object>", call this tool to learn what is meant.',
	].join("\n"),
};

/** For questions such as "What am I looking at?" */
export function useScreenReaderTool(): void {
	const { getRouteDescription } = useDetailsForCurrentView();
	useTool(screenReaderDefinition, () => {
		const viewDetails = getRouteDescription(TOOL_NAMES.SCREEN_READER_TOOL_NAME);
		return { viewDetails, ok: viewDetails !== "" };
	});
}
