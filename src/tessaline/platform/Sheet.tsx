import { useImperativeHandle, useRef, useState } from "react";
import { clearToast } from "../Toast/showToast";
import { useTessalineTheme } from "../theme";
import { enterModal } from "./modalFocus";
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
	const [isShown, setIsShown] = useState(false);
	const panel = useRef<SheetHandle>(null);
	const leave = useRef<() => void>(undefined);
	const { tokens } = useTessalineTheme();

	// The panel may still be loading, or be closing.
	const open = () => {
		clearToast();
		if (panel.current) panel.current.open();
		else setIsShown(true);
	};
	const close = () => (panel.current ? panel.current.close() : setIsShown(false));
	useImperativeHandle(ref, () => ({ open, close }));

	const dismiss = onDismissRequest ?? close;
	const dismissal = useRef({ close: dismiss });
	dismissal.current.close = dismiss;
	const { handleSheetPositionChange } = useBottomSheetBackHandler(dismissal);

	if (!isShown) return null;
	return (
		<Portal>
			<SheetPanel
				{...props}
				ref={panel}
				isGuarded={onDismissRequest !== undefined}
				onDismissRequest={dismiss}
				onPositionChange={(position) => {
					handleSheetPositionChange(position);
					leave.current?.();
					leave.current =
						position < 0
							? undefined
							: enterModal(() => headingRef?.current, props.label, 2 * tokens["timing-slow"]);
					if (position < 0) setIsShown(false);
					onPositionChange?.(position);
				}}
			/>
		</Portal>
	);
}
