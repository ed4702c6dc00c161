import { isRecord } from "@/utils/typeGuards";
import { USER_FEEDBACK_PROMPT_TEXT } from "./constants";
import { type BusEvents, REALTIME_MESSAGE, type RealtimeMessage } from "./events";
import type { VoiceAILogger } from "./logger";
import type { RealtimeEventBus } from "./RealtimeEventBus";
import {
	buildDelegatePlanProgressResponse,
	buildInitialMessage,
	buildUserPromptResponse,
	CREATE_RESPONSE_MESSAGE,
	mergeRequests,
	type ResponseRequest,
} from "./responses";

export type ResponsePurpose =
	| { type: "TRIGGER_INFERENCE" }
	| { type: "INITIAL_MESSAGE" }
	| { type: "PROGRESS"; steps: string[] }
	| { type: "TASK_DELEGATION"; task: string };

interface Config {
	messageSender: { sendMessage(message: RealtimeMessage): void };
	eventBus: RealtimeEventBus;
	logger: VoiceAILogger;
	isFeedbackEnabled?: boolean;
	/** What the assistant says first. */
	greeting: string;
}

/** A response whose end isn't received blocks the next one for this long. */
const RESPONSE_TIMEOUT_MS = 10_000;

const isResponseDone = (message: RealtimeMessage) =>
	message.type === "response.done" && isRecord(message.response) && "output" in message.response;

const isRefusedWhileAnswering = (message: RealtimeMessage) =>
	message.type === "error" &&
	isRecord(message.error) &&
	message.error.code === "conversation_already_has_active_response";

/** Makes the model speak. All requests for responses go through here: one runs at a time, later ones are queued. */
export class ResponseSender {
	/** Queued requests that have their own instructions, merged into one. */
	private queuedRequest: ResponseRequest | null = null;
	/**
	 * A tool has returned its result, and the model should continue. Kept apart from `queuedRequest`, whose
	 * instructions would be spoken instead.
	 */
	private isInferenceQueued = false;
	/** The last request. The service refuses it if another response has just begun; it is then queued again. */
	private lastRequest: ResponseRequest | null = null;
	private responseTimeoutId?: ReturnType<typeof setTimeout>;
	private unsubscribe: (() => void) | null;

	constructor(private readonly config: Config) {
		this.unsubscribe = config.eventBus.subscribeToEvent(REALTIME_MESSAGE, this.handleMessage);
	}

	/** Whether a response was requested or has begun, and hasn't ended. */
	get hasActiveRequest(): boolean {
		return this.responseTimeoutId !== undefined;
	}

	createResponse(purpose: ResponsePurpose): void {
		this.config.logger.log(`ResponseSender: createResponse ${purpose.type}`);
		switch (purpose.type) {
			case "TRIGGER_INFERENCE":
				return this.sendOrEnqueueResponse(CREATE_RESPONSE_MESSAGE);
			case "INITIAL_MESSAGE":
				return this.sendOrEnqueueResponse(buildInitialMessage(this.config.greeting));
			case "PROGRESS":
				return this.sendOrEnqueueResponse(buildDelegatePlanProgressResponse(purpose.steps));
			case "TASK_DELEGATION":
				return this.sendOrEnqueueResponse(buildUserPromptResponse(purpose.task));
		}
	}

	requestFeedback(): void {
		if (!this.config.isFeedbackEnabled) return;
		this.config.logger.log("ResponseSender: Feedback requested");
		this.createResponse({ type: "TASK_DELEGATION", task: USER_FEEDBACK_PROMPT_TEXT });
	}

	tearDown(): void {
		this.clearResponseTimeout();
		this.queuedRequest = null;
		this.isInferenceQueued = false;
		this.unsubscribe?.();
		this.unsubscribe = null;
	}

	private sendOrEnqueueResponse(request: ResponseRequest): void {
		if (!this.hasActiveRequest) return this.sendRequestNow(request);
		this.enqueue(request);
	}

	private enqueue(request: ResponseRequest): void {
		if (request.response) this.queuedRequest = mergeRequests(this.queuedRequest, request);
		else this.isInferenceQueued = true;
		this.config.logger.log(
			"ResponseSender: Request active, merging and adding to queue",
			this.queuedRequest?.response,
		);
	}

	private sendRequestNow(request: ResponseRequest): void {
		this.resetResponseTimeout();
		this.lastRequest = request;
		this.config.messageSender.sendMessage(request);
		this.config.logger.log("ResponseSender: Sent message", request.response);
	}

	private processQueuedRequest(): void {
		const { queuedRequest } = this;
		if (queuedRequest) {
			this.queuedRequest = null;
			this.sendRequestNow(queuedRequest);
		} else if (this.isInferenceQueued) {
			this.isInferenceQueued = false;
			this.sendRequestNow(CREATE_RESPONSE_MESSAGE);
		}
	}

	private readonly handleMessage = ({ message }: BusEvents[typeof REALTIME_MESSAGE]): void => {
		// The service also starts a response by itself when the user has finished speaking.
		if (message.type === "response.created") return this.resetResponseTimeout();
		if (isRefusedWhileAnswering(message)) {
			if (this.lastRequest) this.enqueue(this.lastRequest);
			this.lastRequest = null;
			return this.resetResponseTimeout();
		}
		if (!isResponseDone(message)) return;
		this.clearResponseTimeout();
		this.config.logger.log("ResponseSender: Response completed");
		this.processQueuedRequest();
	};

	private resetResponseTimeout(): void {
		clearTimeout(this.responseTimeoutId);
		this.responseTimeoutId = setTimeout(() => {
			this.config.logger.log("ResponseSender: Timeout occurred - unblocking queue");
			this.responseTimeoutId = undefined;
			this.processQueuedRequest();
		}, RESPONSE_TIMEOUT_MS);
	}

	private clearResponseTimeout(): void {
		clearTimeout(this.responseTimeoutId);
		this.responseTimeoutId = undefined;
	}
}
