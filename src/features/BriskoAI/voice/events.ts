import { isRecord } from "@/utils/typeGuards";

/** An event of the service that speaks, as it comes or goes: `type` says what else is in it. */
export interface RealtimeMessage {
	type: string;
	[field: string]: unknown;
}

export const isRealtimeMessage = (value: unknown): value is RealtimeMessage =>
	isRecord(value) && typeof value.type === "string";

export interface FunctionCall {
	name: string;
	call_id: string;
	/** A record as JSON. */
	arguments: string;
}

/** The model wants a tool to run. */
export const isFunctionCallArgumentsDone = (
	message: RealtimeMessage,
): message is RealtimeMessage & FunctionCall =>
	message.type === "response.function_call_arguments.done";

/** What the parts of one spoken conversation tell each other. */
export const REALTIME_MESSAGE = "realtime_message";
/** Work on a task begins or ends. */
export const THINKING_EVENT = "thinking";
/** How the service goes about a task. */
export const AI_ASSISTANT_PLAN_TIME_EVENT = "AiAssistantPlan";
/** A task is done, and with it perhaps the conversation. */
export const DIALOGUE_ABOUT_TO_COMPLETE_EVENT = "dialogueAboutToComplete";
/** The service's agent wants a yes before it goes on, and the card asks for it. */
export const QUESTION_EVENT = "question";

/** A record by what people know it by. */
export interface TaskRecord {
	/** Such as "Invoice". */
	type: string;
	number?: string;
	title?: string;
	client?: string;
}

/** A task that only a person's own tap sets going. */
export interface TaskQuestion {
	task: string;
	/** What "this one" means in it. */
	record?: TaskRecord;
	decide(isWanted: boolean): void;
}

export interface BusEvents {
	[REALTIME_MESSAGE]: { message: RealtimeMessage };
	[THINKING_EVENT]: { interactionKey: string; isThinking: boolean };
	[AI_ASSISTANT_PLAN_TIME_EVENT]: { interactionKey: string; data: { steps: string[] } };
	[DIALOGUE_ABOUT_TO_COMPLETE_EVENT]: { interactionKey: string };
	/** Without a question, none is open any more. */
	[QUESTION_EVENT]: { question?: TaskQuestion };
}
