import { useEffect } from "react";
import { isE2E } from "@/utils/profiling";

/** Runs once the screen stands, and again for another callback, in builds that measure whole flows. */
export function useE2EProfiling(callback: () => void): void {
	useEffect(() => {
		if (isE2E()) callback();
	}, [callback]);
}
