import { useObserved } from "@/utils/useObserved";
import { dayQuestionAnswered, dayQuestions } from "./dayQuestions";

/** Whether the cache has the schedule of the business's day that starts at this time. */
export const useIsDayHeld = (startAt: string): boolean =>
	useObserved(dayQuestionAnswered, () =>
		[...dayQuestions.values()].some(({ variables }) => variables.startAt === startAt),
	);
