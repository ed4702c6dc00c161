/** The open sheets, the front one last. */
const layers: HTMLElement[] = [];

/** Makes only the front layer accessible, for touch, keyboard and screen readers. Toasts stay usable. */
function update() {
	const front = layers.at(-1);
	for (const child of document.body.children) {
		if (child instanceof HTMLElement && child.dataset.onTop === undefined)
			child.inert = front !== undefined && !child.contains(front);
	}
}

export const isFrontLayer = (layer: HTMLElement): boolean => layers.at(-1) === layer;

const isTextField = (element: Element) => element.matches("input, textarea, [contenteditable]");

/**
 * Adds a layer in front of the page. The returned function removes it and restores the focus, except to a text field,
 * since that would open the keyboard.
 */
export function pushLayer(layer: HTMLElement): () => void {
	const before = document.activeElement;
	layers.push(layer);
	update();
	return () => {
		layers.splice(layers.indexOf(layer), 1);
		update();
		const isFree = !document.activeElement || document.activeElement === document.body;
		if (isFree && before instanceof HTMLElement && before.isConnected && !isTextField(before))
			before.focus({ preventScroll: true });
	};
}
