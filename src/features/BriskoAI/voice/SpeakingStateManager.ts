import { type ActorRefFrom, createActor } from "xstate";
import {
	ENABLE_SPEAKING_STATE_MANAGER_DEBUG_LOGGING,
	USER_FEEDBACK_PROBABILITY,
} from "./constants";
import {
	type BusEvents,
	DIALOGUE_ABOUT_TO_COMPLETE_EVENT,
	isFunctionCallArgumentsDone,
	REALTIME_MESSAGE,
} from "./events";
import { loggerFactory } from "./logger";
import type { RealtimeEventBus } from "./RealtimeEventBus";
import { SpeakingStateMachine } from "./SpeakingStateMachine";
import type { ToolManager } from "./tools/ToolManager";
import type { VoiceTelemetry } from "./voiceTelemetry";

interface Config {
	eventBus: RealtimeEventBus;
	toolManager: Pick<ToolManager, "findTool">;
	telemetry: VoiceTelemetry;
	/** Whether a form that is filled by voice is open. */
	areFormsActive: () => boolean;
	onAppropriateTimeToInterrupt: () => void;
}

const speechEvents = {
	"input_audio_buffer.speech_started": "input.user.speech.detected",
	"input_audio_buffer.speech_stopped": "input.user.speech.ended",
	"output_audio_buffer.started": "input.agent.speech.detected",
	"output_audio_buffer.stopped": "input.agent.speech.ended",
	"output_audio_buffer.cleared": "input.agent.speech.ended",
} as const;

/** Occasionally picks a good moment in a running conversation to ask for feedback. */
export class SpeakingStateManager {
	private actor?: ActorRefFrom<typeof SpeakingStateMachine>;
	private subscriptions: (() => void)[] = [];
	private readonly logger = loggerFactory(
		"SpeakingStateManager",
		ENABLE_SPEAKING_STATE_MANAGER_DEBUG_LOGGING,
	);

	constructor(private readonly config: Config) {}

	start(): void {
		const { eventBus } = this.config;
		try {
			const actor = createActor(SpeakingStateMachine);
			const stateSubscription = actor.subscribe(({ value }) => this.logger.log("State", value));
			const interruptSubscription = actor.on("interrupt.ready", () => this.handleInterruptReady());
			this.subscriptions = [
				() => stateSubscription.unsubscribe(),
				() => interruptSubscription.unsubscribe(),
				eventBus.subscribeToEvent(REALTIME_MESSAGE, this.mapRealtimeMessageToEvent),
				eventBus.subscribeToEvent(
					DIALOGUE_ABOUT_TO_COMPLETE_EVENT,
					this.handleDialogueAboutToComplete,
				),
			];
			this.actor = actor.start();
			this.logger.log("Speaking state tracking started");
		} catch (error) {
			// The conversation works without it.
			this.logger.log("Failed to start speaking state tracking", error);
		}
	}

	stop(): void {
		try {
			this.actor?.stop();
			for (const unsubscribe of this.subscriptions) unsubscribe();
			this.logger.log("Speaking state tracking stopped");
		} catch (error) {
			this.logger.log("Error stopping speaking state tracking", error);
		}
		this.actor = undefined;
		this.subscriptions = [];
	}

	private readonly mapRealtimeMessageToEvent = ({
		message,
	}: BusEvents[typeof REALTIME_MESSAGE]): void => {
		const type = speechEvents[message.type as keyof typeof speechEvents];
		if (type) this.actor?.send({ type });
		else if (isFunctionCallArgumentsDone(message)) this.handleToolCallDone(message.name);
	};

	private handleToolCallDone(toolName: string): void {
		try {
			const tool = this.config.toolManager.findTool(toolName);
			if (tool?.definition.completesConversationalDialogue) this.signalBreak();
		} catch (error) {
			this.config.telemetry.recordError("Error finding tool in speaking state manager", {
				errorMessage: error instanceof Error ? error.message : String(error),
				errorName: error instanceof Error ? error.name : undefined,
				toolName,
			});
		}
	}

	private readonly handleDialogueAboutToComplete = (): void => this.signalBreak();

	private signalBreak(): void {
		this.actor?.send({ type: "conversation.break.signal" });
	}

	private handleInterruptReady(): void {
		if (this.config.areFormsActive())
			return this.logger.log("Forms are enabled, preventing the interruption.");
		if (Math.random() > USER_FEEDBACK_PROBABILITY)
			return this.logger.log("Interrupt skipped due to probability sampling");
		this.logger.log("Appropriate time to interrupt detected");
		this.config.onAppropriateTimeToInterrupt();
	}
}
