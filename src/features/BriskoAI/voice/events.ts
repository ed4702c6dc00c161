import { isRecord } from "@/utils/typeGuards";

/** An event to or from the voice service. `type` determines the other fields. */
export interface RealtimeMessage {
	type: string;
	[field: string]: unknown;
}

export const isRealtimeMessage = (value: unknown): value is RealtimeMessage =>
	isRecord(value) && typeof value.type === "string";

export interface FunctionCall {
	name: string;
	call_id: string;
	/** An object as JSON. */
	arguments: string;
}

/** The model calls a tool. */
export const isFunctionCallArgumentsDone = (
	message: RealtimeMessage,
): message is RealtimeMessage & FunctionCall =>
	message.type === "response.function_call_arguments.done";

/** The events between the parts of one spoken conversation. */
export const REALTIME_MESSAGE = "realtime_message";
/** Work on a task begins or ends. */
export const THINKING_EVENT = "thinking";
/** The service's plan for a task. */
export const AI_ASSISTANT_PLAN_TIME_EVENT = "AiAssistantPlan";
/** A task is done, and with it perhaps the conversation. */
export const DIALOGUE_ABOUT_TO_COMPLETE_EVENT = "dialogueAboutToComplete";
/** The service's agent needs a confirmation, which the card asks for. */
export const QUESTION_EVENT = "question";

/** The details by which users recognise a record. */
export interface TaskRecord {
	/** Such as "Invoice". */
	type: string;
	number?: string;
	title?: string;
	client?: string;
}

/** A task that runs only after the user's own tap. */
export interface TaskQuestion {
	task: string;
	/** The record that "this one" means in the task. */
	record?: TaskRecord;
	decide(isAllowed: boolean): void;
}

export interface BusEvents {
	[REALTIME_MESSAGE]: { message: RealtimeMessage };
	[THINKING_EVENT]: { interactionKey: string; isThinking: boolean };
	[AI_ASSISTANT_PLAN_TIME_EVENT]: { interactionKey: string; data: { steps: string[] } };
	[DIALOGUE_ABOUT_TO_COMPLETE_EVENT]: { interactionKey: string };
	/** Without `question`, no question is open any more. */
	[QUESTION_EVENT]: { question?: TaskQuestion };
}
