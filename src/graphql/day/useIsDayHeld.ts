import { useSyncExternalStore } from "react";
import { dayQuestionAnswered, dayQuestions } from "./dayQuestions";

const subscribe = (onChange: () => void) => {
	const answers = dayQuestionAnswered.subscribe(onChange);
	return () => answers.unsubscribe();
};

/** Whether the cache has the schedule of the business's day that starts at this time. */
export const useIsDayHeld = (startAt: string): boolean =>
	useSyncExternalStore(subscribe, () =>
		[...dayQuestions.values()].some(({ variables }) => variables.startAt === startAt),
	);
