/*
 * Makes a component rerender each second by raising a counter whose value nobody reads. What
 * `everySecond` returns serves as the effect's cleanup, when counting stops or the component
 * unmounts.
 */
import { useEffect, useState } from "react";
import { everySecond } from "@/utils/everySecond";

/** Rerenders every second while something counts. */
export function useSecondsTick(isCounting = true): void {
	const [, tick] = useState(0);
	useEffect(
		() => (isCounting ? everySecond(() => tick((count) => count + 1)) : undefined),
		[isCounting],
	);
}
