/**
 * Keeps a sheet in the part of the page above the keyboard, which covers the page instead of resizing it. Returns a
 * function that stops this.
 */
export function fitAboveKeyboard(layer: HTMLElement, panel: HTMLElement): () => void {
	const viewport = window.visualViewport;
	const fitLayer = () => {
		if (!viewport || viewport.scale > 1) return;
		layer.style.top = `${viewport.offsetTop}px`;
		layer.style.bottom = `${Math.max(0, innerHeight - viewport.height - viewport.offsetTop)}px`;
		const focusedElement = document.activeElement;
		if (panel.contains(focusedElement) && focusedElement !== panel)
			focusedElement?.scrollIntoView({ block: "nearest" });
	};
	viewport?.addEventListener("resize", fitLayer);
	viewport?.addEventListener("scroll", fitLayer);
	return () => {
		viewport?.removeEventListener("resize", fitLayer);
		viewport?.removeEventListener("scroll", fitLayer);
	};
}
