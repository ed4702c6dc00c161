import { useRef } from "react";
import type { ContentOverlayHandle } from "@/tessaline";

/** The overlay that shows that a form is complete, while it is being saved and afterwards. */
export function useCompletionOverlay() {
	const overlayRef = useRef<ContentOverlayHandle>(null);
	const stateRef = useRef<"hidden" | "open" | "closedByUser">("hidden");
	return {
		overlayRef,
		isOpen: () => stateRef.current === "open",
		/** The user has closed the overlay to go on editing, so the form stays open after the save. */
		isClosedByUser: () => stateRef.current === "closedByUser",
		open() {
			stateRef.current = "open";
			overlayRef.current?.open();
		},
		close() {
			// First, since the overlay reports that it has closed.
			stateRef.current = "hidden";
			overlayRef.current?.close();
		},
		onClosed() {
			if (stateRef.current === "open") stateRef.current = "closedByUser";
		},
	};
}
