/** Open sheets, the one in front last. */
const layers: HTMLElement[] = [];

/** Only the layer in front can be reached, by hand, keyboard or screen reader; toasts stay usable. */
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
 * Puts a layer in front of the page; the answer takes it away again and gives the focus back. A text
 * field doesn't get it back, as that would open the keyboard.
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
