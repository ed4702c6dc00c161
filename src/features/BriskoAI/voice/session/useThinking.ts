/*
 * Turns events from the voice event bus into React state for display: whether work is going on,
 * which question is open and which step of the plan to show. The hooks subscribe separately and
 * give the subscription's result to React as the effect's cleanup. useThinkingSteps takes the busy
 * state as an argument, and its plan lasts only while that is true.
 */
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

/** How long each step of a plan is shown. */
const STEP_DURATION_MS = 2000;

interface Plan {
	steps: readonly string[];
	stepIndex: number;
}

/** Whether the service is working on any task. */
export function useIsThinking(): boolean {
	const { eventBus } = useBriskoAIVoice();
	const [activeInteractionKeys, setActiveInteractionKeys] = useState<ReadonlySet<string>>(
		new Set(),
	);
	useEffect(
		() =>
			eventBus.subscribeToEvent(THINKING_EVENT, ({ interactionKey, isThinking }) =>
				setActiveInteractionKeys((activeKeys) => {
					const otherKeys = [...activeKeys].filter((key) => key !== interactionKey);
					// The key was filtered out first, so a repeated start counts once. With tasks
					// a and b active, the end of a leaves b, and the hook still returns true.
					return new Set(isThinking ? [...otherKeys, interactionKey] : otherKeys);
				}),
			),
		[eventBus],
	);
	return activeInteractionKeys.size > 0;
}

/** The task that waits for the user's tap. */
export function useTaskQuestion(): TaskQuestion | undefined {
	const { eventBus } = useBriskoAIVoice();
	const [question, setQuestion] = useState<TaskQuestion>();
	useEffect(
		() => eventBus.subscribeToEvent(QUESTION_EVENT, (event) => setQuestion(event.question)),
		[eventBus],
	);
	return question;
}

/** The current step of the service's plan. It advances while the service works. */
export function useThinkingSteps(isThinking: boolean): string {
	const { formatMessage } = useIntl();
	const { eventBus } = useBriskoAIVoice();
	const [{ steps, stepIndex }, setPlan] = useState<Plan>({ steps: [], stepIndex: 0 });
	const setThinkingSteps = useCallback(
		(newSteps: readonly string[]) => setPlan({ steps: newSteps, stepIndex: 0 }),
		[],
	);
	// Set during render, so React renders again at once instead of showing the old plan. The
	// length check prevents an endless loop, since the plan is empty the second time.
	if (!isThinking && steps.length) setThinkingSteps([]);

	useEffect(
		() =>
			eventBus.subscribeToEvent(AI_ASSISTANT_PLAN_TIME_EVENT, ({ data }) => {
				// An empty plan is ignored, which keeps the steps shown so far.
				if (data.steps.length) setThinkingSteps(data.steps);
			}),
		[eventBus, setThinkingSteps],
	);

	// Stops the timer after the last step. Three steps take 2 seconds each; at index 3 no timer is
	// set, and the lookup below falls back to the finishing message.
	const hasCurrentStep = isThinking && stepIndex < steps.length;
	// biome-ignore lint/correctness/useExhaustiveDependencies: each step restarts the timer
	useEffect(() => {
		if (!hasCurrentStep) return;
		const timer = setTimeout(
			() => setPlan((plan) => ({ ...plan, stepIndex: plan.stepIndex + 1 })),
			STEP_DURATION_MS,
		);
		return () => clearTimeout(timer);
	}, [hasCurrentStep, stepIndex, steps]);

	if (!steps.length) return formatMessage(messages.thinking);
	return steps[stepIndex] ?? formatMessage(messages.finishing);
}
