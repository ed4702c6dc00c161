import { useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { ContentOverlay, type ContentOverlayHandle, type ContentOverlayProps } from "@/tessaline";

/** A sheet that is mounted when it first opens, since every answer has one or two. */
export function OverlayOnDemand({ ref, ...overlay }: ContentOverlayProps) {
	const [isWanted, setIsWanted] = useState(false);
	const handle = useRef<ContentOverlayHandle>(null);
	useImperativeHandle(ref, () => ({
		open: () => (isWanted ? handle.current?.open() : setIsWanted(true)),
		close: () => handle.current?.close(),
	}));
	useLayoutEffect(() => {
		if (isWanted) handle.current?.open();
	}, [isWanted]);
	return isWanted ? <ContentOverlay {...overlay} ref={handle} /> : null;
}
