import { useEffect } from "react";
import { orientation } from "@/platform/orientation";

/** Keeps the screen upright, however the phone is held, for as long as what calls it is shown. */
export function usePortraitOrientationLock(): void {
	useEffect(() => {
		orientation.lockPortrait();
		return () => orientation.unlock();
	}, []);
}
