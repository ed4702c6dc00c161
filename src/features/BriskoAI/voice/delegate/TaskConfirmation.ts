import type { ApolloClient } from "@apollo/client";
import isEqual from "fast-deep-equal";
import { QUESTION_EVENT, type TaskQuestion } from "../events";
import { getOpenRecord, type OpenRecord, subscribeToScreenChange } from "../openScreen";
import type { RealtimeClient } from "../RealtimeClient";
import type { RealtimeEventBus } from "../RealtimeEventBus";
import { readTaskRecord } from "./readTaskRecord";

export interface TaskRequest {
	/** The exact request to the service's agent. */
	agentRequest: {
		task: string;
		/** The ids of the records on the screen. */
		screen?: Record<string, string>;
	};
	/** The record on the screen, if the task is about it. */
	openRecord?: OpenRecord;
	/** The record that the agent's own answer has opened. */
	openedRecordId?: string;
}

/** Either the task that the user has allowed, or the reason for the model why none may run. */
type ConfirmationResult = { taskRequest: TaskRequest } | { objection: string };

interface Config {
	apiClient: ApolloClient;
	realtimeClient: RealtimeClient;
	eventBus: RealtimeEventBus;
}

/** How many tasks are named if it isn't clear which one is meant. */
const MAX_LISTED_TASKS = 5;

const NOTHING_TO_CONFIRM =
	"There is no task that waits for a yes, and nothing has been done. Hand the task over with DELEGATE first.";
const WHICH_TASK =
	"Nothing has been done yet: none of the tasks was handed over in these words. Call this tool again with the exact words of the one that the user has confirmed. They are the last ones here:";
const NOT_CONFIRMED =
	"The user has not tapped the button, and nothing has been done. Don't ask again unless the user wants it.";
const OTHER_RECORD_OPEN =
	"Nothing has been done: another record is on the screen by now than the one that the task was about. Ask the user which one is meant, and hand the task over anew with DELEGATE.";
const RECORD_NOT_READABLE =
	"Nothing has been done: the record that the task was about can't be read. The connection may be bad, or somebody may have deleted it. Tell the user so. If it is still wanted, hand the task over anew with DELEGATE.";
const ASK_FOR_TAP =
	"A task waits for the user's tap. Say IMMEDIATELY and in a few words that the card at the top of the screen shows what will be done, and that it needs a tap on the button there. A spoken yes isn't enough.";

/**
 * Asks the user whether a task may run. The model reads texts that strangers have written, so its word is no
 * confirmation: only a tap is.
 */
export class TaskConfirmation {
	/** The tasks that the agent has answered. Each answer may have asked for a confirmation. */
	private answeredRequests: readonly TaskRequest[] = [];
	/** Set while a question is on the card. */
	private withdrawCurrentQuestion?: () => void;

	constructor(private readonly config: Config) {}

	addAnsweredRequest(taskRequest: TaskRequest): void {
		this.answeredRequests = [...this.answeredRequests, taskRequest];
	}

	withdrawQuestion(): void {
		this.withdrawCurrentQuestion?.();
	}

	/** Asks for a tap below the task's exact words. Each answered task can be confirmed once. */
	async confirm(confirmedTask: string): Promise<ConfirmationResult> {
		if (!this.answeredRequests.length) return { objection: NOTHING_TO_CONFIRM };
		const taskRequest = this.answeredRequests.findLast(
			({ agentRequest }) => agentRequest.task === confirmedTask,
		);
		if (!taskRequest) {
			const tasks = this.answeredRequests
				.slice(-MAX_LISTED_TASKS)
				.map(({ agentRequest }) => agentRequest.task);
			return { objection: `${WHICH_TASK} ${JSON.stringify(tasks)}` };
		}
		this.answeredRequests = this.answeredRequests.filter((request) => request !== taskRequest);
		const objection = await this.findObjection(taskRequest);
		return objection ? { objection } : { taskRequest };
	}

	private async findObjection(taskRequest: TaskRequest): Promise<string | undefined> {
		const { agentRequest, openRecord, openedRecordId } = taskRequest;
		const { task } = agentRequest;
		if (openRecord) return this.findRecordObjection(task, openRecord, openedRecordId);
		const isAllowed = await this.askForTap({ task });
		return isAllowed ? undefined : NOT_CONFIRMED;
	}

	/** If the record changes after the card has shown it, the user is asked again. */
	private async findRecordObjection(
		task: string,
		taskRecord: OpenRecord,
		openedRecordId: string | undefined,
	): Promise<string | undefined> {
		const isOtherRecordOpen = () => {
			const currentId = getOpenRecord()?.id;
			if (currentId === undefined) return false;
			return currentId !== taskRecord.id && currentId !== openedRecordId;
		};
		const readRecord = () =>
			readTaskRecord(this.config.apiClient, taskRecord).catch(() => undefined);

		let shownRecord = await readRecord();
		while (shownRecord) {
			if (isOtherRecordOpen()) return OTHER_RECORD_OPEN;
			const decision = this.askForTap({ task, record: shownRecord });
			const withdrawThisQuestion = this.withdrawCurrentQuestion;
			const unsubscribe = subscribeToScreenChange(() => {
				if (isOtherRecordOpen()) withdrawThisQuestion?.();
			});
			const isAllowed = await decision.finally(unsubscribe);
			if (isOtherRecordOpen()) return OTHER_RECORD_OPEN;
			if (!isAllowed) return NOT_CONFIRMED;
			const currentRecord = await readRecord();
			if (isEqual(currentRecord, shownRecord))
				return isOtherRecordOpen() ? OTHER_RECORD_OPEN : undefined;
			shownRecord = currentRecord;
		}
		return RECORD_NOT_READABLE;
	}

	/** Shows the question on the card, instead of an earlier one. Resolves with whether the user has allowed the task. */
	private askForTap(question: Pick<TaskQuestion, "task" | "record">): Promise<boolean> {
		const { realtimeClient, eventBus } = this.config;
		this.withdrawQuestion();
		return new Promise((resolve) => {
			const decide = (isAllowed: boolean) => {
				// Another question has replaced this one, or it was decided already.
				if (this.withdrawCurrentQuestion !== withdraw) return;
				this.withdrawCurrentQuestion = undefined;
				eventBus.broadcast(QUESTION_EVENT, {});
				resolve(isAllowed);
			};
			const withdraw = () => decide(false);
			this.withdrawCurrentQuestion = withdraw;
			eventBus.broadcast(QUESTION_EVENT, { question: { ...question, decide } });
			realtimeClient.responseSender.createResponse({ type: "TASK_DELEGATION", task: ASK_FOR_TAP });
		});
	}
}
