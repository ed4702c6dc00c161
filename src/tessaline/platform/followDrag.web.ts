interface Drag {
	/** The distance moved down, in pixels. */
	onMove(distance: number): void;
	/** The speed is in pixels per millisecond. */
	onEnd(distance: number, speed: number): void;
}

/** Whether an element under the finger can still scroll up. */
function isScrolled(target: Element, within: Element): boolean {
	for (let element: Element | null = target; element && element !== within; ) {
		if (element.scrollTop > 0) return true;
		element = element.parentElement;
	}
	return false;
}

/** In these elements, moving the mouse selects text or moves a slider. */
const keepsMouse = "input, textarea, select, [contenteditable], [role=slider]";

/** Reports downward drags by finger or mouse, unless the content below them has to scroll first. */
export function followDrag(panel: HTMLElement, { onMove, onEnd }: Drag): () => void {
	let start: { x: number; y: number; target: Element } | undefined;
	let isDragging = false;
	let last = { y: 0, time: 0 };
	let speed = 0;

	const begin = (x: number, y: number, target: EventTarget | null) => {
		start = target instanceof Element ? { x, y, target } : undefined;
		isDragging = false;
	};
	/** Returns true while the panel is being dragged. */
	const move = (x: number, y: number, time: number, slack: number): boolean => {
		if (!start) return false;
		const distance = y - start.y;
		if (!isDragging) {
			const sideways = Math.abs(x - start.x);
			if (Math.max(Math.abs(distance), sideways) <= slack) return false;
			if (distance <= sideways || isScrolled(start.target, panel)) {
				start = undefined;
				return false;
			}
			isDragging = true;
			last = { y, time };
		}
		if (time > last.time) speed = (y - last.y) / (time - last.time);
		last = { y, time };
		onMove(Math.max(0, distance));
		return true;
	};
	const end = (time: number) => {
		// If the finger rested before it was lifted, the speed is zero.
		if (start && isDragging)
			onEnd(Math.max(0, last.y - start.y), time - last.time > 80 ? 0 : speed);
		start = undefined;
	};

	const stopping = new AbortController();
	const { signal } = stopping;
	const listen = panel.addEventListener.bind(panel);

	listen(
		"touchstart",
		({ touches: [finger, second] }) =>
			begin(finger!.clientX, finger!.clientY, second ? null : finger!.target),
		{ signal, passive: true },
	);
	// Only cancelling the very first movement prevents the browser from scrolling.
	listen(
		"touchmove",
		(event) => {
			const finger = event.touches[0]!;
			if (move(finger.clientX, finger.clientY, event.timeStamp, 0) && event.cancelable)
				event.preventDefault();
		},
		{ signal, passive: false },
	);
	listen("touchend", (event) => end(event.timeStamp), { signal });
	listen("touchcancel", (event) => end(event.timeStamp), { signal });

	listen(
		"mousedown",
		({ button, clientX, clientY, target }) => {
			if (button !== 0 || (target as Element).closest(keepsMouse)) return;
			begin(clientX, clientY, target);
		},
		{ signal },
	);
	window.addEventListener(
		"mousemove",
		(event) => {
			if (event.buttons === 0) return end(event.timeStamp);
			if (move(event.clientX, event.clientY, event.timeStamp, 6)) getSelection()?.removeAllRanges();
		},
		{ signal },
	);
	window.addEventListener("mouseup", (event) => end(event.timeStamp), { signal });
	// Releasing the mouse after a drag must not count as a click. A touch drag causes no click, so the next one counts,
	// e.g. on a question that the drag has opened.
	window.addEventListener("pointerdown", () => (isDragging = false), { signal, capture: true });
	window.addEventListener(
		"click",
		(event) => {
			if (!isDragging) return;
			isDragging = false;
			event.stopPropagation();
			event.preventDefault();
		},
		{ signal, capture: true },
	);
	return () => stopping.abort();
}
