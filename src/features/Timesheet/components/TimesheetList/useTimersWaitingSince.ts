import { useSecondsTick } from "@/components/RunningClock";
import { TIMER_MUTATION_SERIALIZATION_KEY, useWritesWaitingSince } from "@/graphql/offline";
import { correctedNow } from "@/utils/network";

/** Most timers are answered within this time. Showing "waiting" at once would make their cards flicker. */
const USUAL_WAIT_MS = 2000;

/** When the oldest unsent change of a timer was made. Undefined while it has only waited for a moment. */
export function useTimersWaitingSince(): string | undefined {
	const waitingSince = useWritesWaitingSince(TIMER_MUTATION_SERIALIZATION_KEY);
	const isShortWait =
		waitingSince !== undefined &&
		correctedNow().getTime() - Date.parse(waitingSince) < USUAL_WAIT_MS;
	useSecondsTick(isShortWait);
	return isShortWait ? undefined : waitingSince;
}
