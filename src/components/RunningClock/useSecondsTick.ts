import { useEffect, useState } from "react";

/** Draws the caller again each second, while something counts. */
export function useSecondsTick(isCounting = true): void {
	const [, tick] = useState(0);
	useEffect(() => {
		if (!isCounting) return;
		const timer = setInterval(() => tick((count) => count + 1), 1000);
		return () => clearInterval(timer);
	}, [isCounting]);
}
