import { useEffect, useState } from "react";

const callers = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** Rerenders every second while something counts. All do so together, or two displays of one clock could differ. */
export function useSecondsTick(isCounting = true): void {
	const [, tick] = useState(0);
	useEffect(() => {
		if (!isCounting) return;
		const draw = () => tick((count) => count + 1);
		callers.add(draw);
		timer ??= setInterval(() => {
			for (const caller of callers) caller();
		}, 1000);
		return () => {
			callers.delete(draw);
			if (callers.size) return;
			clearInterval(timer);
			timer = undefined;
		};
	}, [isCounting]);
}
