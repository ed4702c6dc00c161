import { type PropsWithChildren, type SyntheticEvent, useLayoutEffect, useState } from "react";
import { createPortal } from "react-dom";
import type { PortalProps } from "./Portal.types";

export const PortalProvider = ({ children }: PropsWithChildren) => children;

function createLayer(onTop: boolean): HTMLElement {
	const layer = document.createElement("div");
	layer.style.cssText = "position:fixed; inset:0; pointer-events:none;";
	layer.style.zIndex = onTop ? "2" : "1";
	if (onTop) layer.dataset.onTop = "";
	return layer;
}

/** Must be the first child, so that the layer is in the page before the others measure themselves. */
function AttachLayer({ layer }: { layer: HTMLElement }) {
	useLayoutEffect(() => {
		document.body.appendChild(layer);
		return () => layer.remove();
	}, [layer]);
	return null;
}

/** React also passes events to the portal's parent: a press in a sheet would press the card behind it. */
const stopEvent = (event: SyntheticEvent) => event.stopPropagation();

export function Portal({ onTop = false, children }: PortalProps) {
	const [layer] = useState(() => createLayer(onTop));
	return createPortal(
		// biome-ignore lint/a11y/noStaticElementInteractions: only stops the events
		<div style={{ display: "contents" }} onClick={stopEvent} onKeyDown={stopEvent}>
			<AttachLayer layer={layer} />
			{children}
		</div>,
		layer,
	);
}
