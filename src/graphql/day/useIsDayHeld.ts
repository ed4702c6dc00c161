import { useSyncExternalStore } from "react";
import { dayQuestionAnswered, dayQuestions } from "./dayQuestions";

const subscribe = (onChange: () => void) => {
	const answers = dayQuestionAnswered.subscribe(onChange);
	return () => answers.unsubscribe();
};

/** Whether the phone holds the plan of the business's day that begins then. */
export const useIsDayHeld = (startAt: string): boolean =>
	useSyncExternalStore(subscribe, () =>
		[...dayQuestions.values()].some(({ variables }) => variables.startAt === startAt),
	);
