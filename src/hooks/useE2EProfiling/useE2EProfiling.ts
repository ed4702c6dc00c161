import { useEffect } from "react";
import { isE2E } from "@/utils/profiling";

/** Runs the callback after mounting and whenever it changes, in builds that measure whole flows. */
export function useE2EProfiling(callback: () => void): void {
	useEffect(() => {
		if (isE2E()) callback();
	}, [callback]);
}
