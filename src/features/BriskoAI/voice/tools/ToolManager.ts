import { createListeners } from "@/utils/listeners";
import { isRecord } from "@/utils/typeGuards";
import type { FunctionCall, RealtimeMessage } from "../events";
import type { VoiceAILogger } from "../logger";
import type { Navigator } from "../Navigator";
import type { VoiceTelemetry } from "../voiceTelemetry";
import type { Capabilities, NavigationRoutes } from "./capabilities";
import type { ToolName } from "./catalogue";

export const LOGGER_PARAM_NAME = "logger";
export const TELEMETRY_PARAM_NAME = "telemetry";

export interface ToolDefinition {
	name: ToolName;
	/** Tells the model when and how to call the tool. */
	description: string;
	/** A JSON schema. */
	parameters?: { type: "object"; properties: Record<string, object>; required?: string[] };
	/** Whether a finished call ends a section of the conversation. */
	completesConversationalDialogue?: boolean;
}

/** The arguments of a tool call. They come unchecked from the model. */
export type ToolArguments = Record<string, unknown>;
type ToolFunction = (
	toolArguments: ToolArguments,
	callId: string,
) => object | Promise<object> | undefined;

export interface ToolConfiguration {
	definition: ToolDefinition;
	/** Holds the function, which its owner may replace at any time. */
	handler: { readonly current?: ToolFunction | null };
}

interface Config {
	buildLogger: (name: string) => VoiceAILogger;
	telemetry: VoiceTelemetry;
	navigation: { navigator: Navigator; getNavigationRoutes: () => NavigationRoutes };
	/** Called at each use, since rights may change during a conversation. */
	getAvailableCapabilities: () => Capabilities;
}

/** The reason why a tool failed, whatever was thrown. */
function getErrorReason(error: unknown): string {
	if (error instanceof Error) return error.message;
	return isRecord(error) && typeof error.error === "string" ? error.error : "Unknown error";
}

/** The tools of one conversation: what the model can do in the app. */
export class ToolManager {
	private readonly tools = new Map<ToolName, ToolConfiguration>();
	private readonly listeners = createListeners();

	constructor(private readonly config: Config) {}

	getTools = (): ToolConfiguration[] => [...this.tools.values()];
	findTool = (name: string): ToolConfiguration | undefined => this.tools.get(name as ToolName);
	getNavigation = (): Navigator => this.config.navigation.navigator;
	getAvailableCapabilities = (): Capabilities => this.config.getAvailableCapabilities();
	getNavigationRoutes = (): NavigationRoutes => this.config.navigation.getNavigationRoutes();

	toolConfiguration(name: string): ToolConfiguration {
		const tool = this.findTool(name);
		if (!tool) throw new Error("Tool not found");
		return tool;
	}

	subscribeToToolConfigurationChange(callback: () => void): () => void {
		// Wrapped, since the same function may subscribe twice.
		return this.listeners.subscribe(() => callback());
	}

	/** Returns a function that removes the tool, or undefined if the user may not use it. */
	addTool(tool: ToolConfiguration): (() => void) | undefined {
		const { name } = tool.definition;
		if (!this.config.getAvailableCapabilities().availableTools.includes(name)) return undefined;
		this.tools.set(name, tool);
		this.listeners.notify();
		return () => this.removeTool(name);
	}

	removeTool(name: ToolName): void {
		if (this.tools.delete(name)) this.listeners.notify();
	}

	/** Runs a tool call of the model. Never rejects: the model is told of each failure. */
	async handleWebRTCFunctionCall(call: FunctionCall): Promise<RealtimeMessage> {
		const { telemetry, buildLogger } = this.config;
		try {
			const { definition, handler } = this.toolConfiguration(call.name);
			const callArguments: unknown = JSON.parse(call.arguments);
			const result = await handler.current?.(
				{
					...(isRecord(callArguments) ? callArguments : {}),
					[LOGGER_PARAM_NAME]: buildLogger(definition.name),
					[TELEMETRY_PARAM_NAME]: telemetry,
				},
				call.call_id,
			);
			if (!result) throw new Error(`Tool handler for ${call.name} returned null or undefined`);
			return this.serializeMessageForWebRTC(call.call_id, result);
		} catch (error) {
			telemetry.recordError(
				"Error in WebRTC function call",
				error instanceof Error ? error : new Error(getErrorReason(error)),
			);
			const text = `Error from tool ${call.name}: ${getErrorReason(error)}`;
			return this.serializeMessageForWebRTC(call.call_id, { error: text });
		}
	}

	serializeMessageForWebRTC = (callId: string, result: object): RealtimeMessage => ({
		type: "conversation.item.create",
		item: { type: "function_call_output", call_id: callId, output: JSON.stringify(result) },
	});
}
