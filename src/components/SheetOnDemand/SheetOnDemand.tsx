import { type ReactNode, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { BottomSheet, type BottomSheetHandle, type BottomSheetProps } from "@/tessaline";

interface SheetOnDemandProps extends Omit<BottomSheetProps, "children"> {
	/** Gets a function that closes the sheet. */
	children: (close: () => void) => ReactNode;
}

/** A sheet that is mounted when it first opens, since a screen may have one for each of its rows. */
export function SheetOnDemand({ ref, children, ...sheet }: SheetOnDemandProps) {
	const [isWanted, setIsWanted] = useState(false);
	const handle = useRef<BottomSheetHandle>(null);
	const close = () => handle.current?.close();
	useImperativeHandle(ref, () => ({
		open: () => (isWanted ? handle.current?.open() : setIsWanted(true)),
		close,
	}));
	useLayoutEffect(() => {
		if (isWanted) handle.current?.open();
	}, [isWanted]);
	return isWanted ? (
		<BottomSheet {...sheet} ref={handle}>
			{children(close)}
		</BottomSheet>
	) : null;
}
