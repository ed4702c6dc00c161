import { useEffect } from "react";
import { orientation } from "@/platform/orientation";

/** Keeps the screen in portrait orientation while the component is mounted. */
export function usePortraitOrientationLock(): void {
	useEffect(() => {
		orientation.lockPortrait();
		return () => orientation.unlock();
	}, []);
}
