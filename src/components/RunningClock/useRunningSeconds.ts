import { correctedNow } from "@/utils/network";
import { useSecondsTick } from "./useSecondsTick";

/** The seconds since `startAt` (ISO 8601), counting up. Never negative, even if the phone's clock is a little behind. */
export function useRunningSeconds(startAt: string): number {
	useSecondsTick();
	const milliseconds = correctedNow().getTime() - Date.parse(startAt);
	return Math.max(0, milliseconds / 1000);
}
