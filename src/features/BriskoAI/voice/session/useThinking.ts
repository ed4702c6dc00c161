import { useCallback, useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { messages } from "../../messages";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import {
	AI_ASSISTANT_PLAN_TIME_EVENT,
	QUESTION_EVENT,
	type TaskQuestion,
	THINKING_EVENT,
} from "../events";

const STEP_TIME = 2000;

/** Whether the service is working on any task. */
export function useIsThinking(): boolean {
	const { eventBus } = useBriskoAIVoice();
	const [keys, setKeys] = useState<ReadonlySet<string>>(new Set());
	useEffect(
		() =>
			eventBus.subscribeToEvent(THINKING_EVENT, ({ interactionKey, isThinking }) =>
				setKeys((now) => {
					const others = [...now].filter((key) => key !== interactionKey);
					return new Set(isThinking ? [...others, interactionKey] : others);
				}),
			),
		[eventBus],
	);
	return keys.size > 0;
}

/** The task that waits for the user's tap. */
export function useTaskQuestion(): TaskQuestion | undefined {
	const { eventBus } = useBriskoAIVoice();
	const [question, setQuestion] = useState<TaskQuestion>();
	useEffect(
		() => eventBus.subscribeToEvent(QUESTION_EVENT, (news) => setQuestion(news.question)),
		[eventBus],
	);
	return question;
}

/** The current step of the service's plan. It advances while the service works. */
export function useThinkingSteps(isThinking: boolean): string {
	const { formatMessage } = useIntl();
	const { eventBus } = useBriskoAIVoice();
	const [{ steps, at }, setPlan] = useState<{ steps: readonly string[]; at: number }>({
		steps: [],
		at: 0,
	});
	const setThinkingSteps = useCallback(
		(next: readonly string[]) => setPlan({ steps: next, at: 0 }),
		[],
	);
	if (!isThinking && steps.length) setThinkingSteps([]);

	useEffect(
		() =>
			eventBus.subscribeToEvent(AI_ASSISTANT_PLAN_TIME_EVENT, ({ data }) => {
				if (data.steps.length) setThinkingSteps(data.steps);
			}),
		[eventBus, setThinkingSteps],
	);

	const isUnderWay = isThinking && at < steps.length;
	// biome-ignore lint/correctness/useExhaustiveDependencies: each step restarts the timer
	useEffect(() => {
		if (!isUnderWay) return;
		const timer = setTimeout(() => setPlan((plan) => ({ ...plan, at: plan.at + 1 })), STEP_TIME);
		return () => clearTimeout(timer);
	}, [isUnderWay, at, steps]);

	if (!steps.length) return formatMessage(messages.thinking);
	return steps[at] ?? formatMessage(messages.finishing);
}
