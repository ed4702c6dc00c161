import type { ApolloClient } from "@apollo/client";
import { haptics } from "@/platform/haptics";
import { randomUUID } from "@/platform/uuid";
import { voice } from "@/platform/voice";
import { messages } from "../messages";
import { AudioManager } from "./AudioManager";
import { ENABLE_FORM_TOOL_DEBUG_LOGGING } from "./constants";
import type { NewRecordDefaults } from "./forms/definition";
import { FormManager } from "./forms/FormManager";
import { FormToolsRegistry } from "./forms/FormToolsRegistry";
import { buildFormDefinitions } from "./forms/formDefinitions";
import type { SystemContext } from "./instructions";
import { loggerFactory } from "./logger";
import { Navigator } from "./Navigator";
import { OpenAIWebRtcClient } from "./OpenAIWebRtcClient";
import type { RealtimeClientConfig } from "./RealtimeClient";
import { RealtimeEventBus } from "./RealtimeEventBus";
import { ResponseSender } from "./ResponseSender";
import { appendNavigationStateToConversationHistory } from "./routeContext";
import { SystemMessageBuilder } from "./SystemMessageBuilder";
import {
	type Can,
	resolveAvailableCapabilities,
	resolveNavigationRoutes,
} from "./tools/capabilities";
import { showRecord } from "./tools/showRecord";
import { ToolManager } from "./tools/ToolManager";
import { voiceTelemetry } from "./voiceTelemetry";

interface RealtimeVoiceOptions {
	logPrefix: string;
	/** The app's own client: it never retries a mutation that may have been applied. */
	apiClient: ApolloClient;
	/** Formats a time of day as the business does, in its time zone. */
	accountTimeFormatter: (instant: Date) => string;
	isFeedbackEnabled: boolean;
	/** What the assistant says first. */
	greeting: string;
	/** Both are called when needed, so that a change of users or rights doesn't start a second conversation. */
	getSystemContext: () => SystemContext;
	can: Can;
	/** What new records begin with. */
	newRecordDefaults: NewRecordDefaults;
	/** Shows the user what the assistant can't say any more, since the conversation is over. */
	showUpdate: RealtimeClientConfig["showUpdate"];
}

/** Creates all parts of one spoken conversation, without connecting yet. */
export function webRtcFactory({
	logPrefix,
	apiClient,
	accountTimeFormatter,
	isFeedbackEnabled,
	greeting,
	getSystemContext,
	can,
	newRecordDefaults,
	showUpdate,
}: RealtimeVoiceOptions) {
	const logger = loggerFactory(logPrefix);
	const toolManager = new ToolManager({
		buildLogger: (name) => loggerFactory(name, ENABLE_FORM_TOOL_DEBUG_LOGGING),
		telemetry: voiceTelemetry,
		navigation: {
			navigator: new Navigator(can),
			getNavigationRoutes: () => resolveNavigationRoutes(can),
		},
		getAvailableCapabilities: () => resolveAvailableCapabilities(can),
	});
	const audioManager = new AudioManager(logger, {
		toggleSpeaker: voice.toggleSpeaker,
		getMediaDevices: voice.openMicrophone,
	});
	const eventBus = new RealtimeEventBus();
	const formManager = new FormManager({
		availableForms: buildFormDefinitions(can, newRecordDefaults),
		uuidGenerator: randomUUID,
		dependencies: {
			apiClient,
			// The client is created below. A form exists only once that client has connected.
			announceUpdate: (text, userText) => client.announceUpdate(text, userText),
		},
	});
	const client = new OpenAIWebRtcClient({
		toolManager,
		audioManager,
		eventBus,
		logger,
		onDataChannelOpen: haptics.listening,
		uuidGenerator: randomUUID,
		areFormsActive: formManager.areFormsActive,
		systemMessageBuilder: new SystemMessageBuilder(getSystemContext),
		showUpdate,
	});
	client.registerResponseSender(
		new ResponseSender({ messageSender: client, eventBus, logger, isFeedbackEnabled, greeting }),
	);
	new FormToolsRegistry(formManager, toolManager).registerFormTools({
		getAccountTimezone: () => getSystemContext().timezoneName,
		accountTimeFormatter,
		onAnswer({ error, note }) {
			if (!client.hasEnded()) return;
			if (error) showUpdate(messages.notCreated);
			else if (note) showUpdate(messages.savedInPart);
		},
		async navigateAndNotify(type, encodedId) {
			const isOpen = await showRecord(toolManager.getNavigation(), type, encodedId);
			client.sendMessage(appendNavigationStateToConversationHistory({ type, encodedId, isOpen }));
		},
	});
	return { toolManager, audioManager, client, eventBus };
}

export type RealtimeVoice = ReturnType<typeof webRtcFactory>;
