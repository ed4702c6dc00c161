import { useImperativeHandle, useRef, useState } from "react";
import { useLatest } from "@/utils/useLatest";
import { clearToast } from "../Toast/showToast";
import { useTessalineTheme } from "../theme";
import { focusOpenedLayer } from "./modalFocus";
import { Portal } from "./Portal";
import type { SheetHandle, SheetProps } from "./Sheet.types";
import { SheetPanel } from "./SheetPanel";
import { useBottomSheetBackHandler } from "./useBottomSheetBackHandler";

export type { SheetHandle } from "./Sheet.types";

/** A panel that slides up from the bottom, above the whole screen. It is mounted only while it is open. */
export function Sheet({
	ref,
	headingRef,
	onPositionChange,
	onDismissRequest,
	...props
}: SheetProps) {
	const [isMounted, setIsMounted] = useState(false);
	const panelRef = useRef<SheetHandle>(null);
	const returnFocusRef = useRef<() => void>(undefined);
	const { tokens } = useTessalineTheme();

	// The panel may still be loading, or be closing.
	const open = () => {
		clearToast();
		if (panelRef.current) panelRef.current.open();
		else setIsMounted(true);
	};
	const close = () => {
		if (panelRef.current) panelRef.current.close();
		else setIsMounted(false);
	};
	useImperativeHandle(ref, () => ({ open, close }));

	const dismiss = onDismissRequest ?? close;
	// Android's back button asks for the dismissal as a drag does, and doesn't just close the sheet.
	const latestDismissalRef = useLatest({ close: dismiss });
	const { handleSheetPositionChange } = useBottomSheetBackHandler(latestDismissalRef);

	const focusSheet = () =>
		focusOpenedLayer(() => headingRef?.current, props.label, 2 * tokens["timing-slow"]);
	const handlePositionChange = (position: number) => {
		const isOpen = position >= 0;
		handleSheetPositionChange(position);
		returnFocusRef.current?.();
		returnFocusRef.current = isOpen ? focusSheet() : undefined;
		if (!isOpen) setIsMounted(false);
		onPositionChange?.(position);
	};

	if (!isMounted) return null;
	return (
		<Portal>
			<SheetPanel
				{...props}
				ref={panelRef}
				canRefuseDismissal={onDismissRequest !== undefined}
				onDismissRequest={dismiss}
				onPositionChange={handlePositionChange}
			/>
		</Portal>
	);
}
