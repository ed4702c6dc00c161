interface DragHandlers {
	/** The distance moved down, in pixels. */
	onMove(distance: number): void;
	/** The speed is in pixels per millisecond. */
	onEnd(distance: number, speed: number): void;
}

/** Whether an element under the finger can still scroll up. */
function isScrolled(target: Element, panel: Element): boolean {
	let element: Element | null = target;
	while (element && element !== panel) {
		if (element.scrollTop > 0) return true;
		element = element.parentElement;
	}
	return false;
}

/** In these elements, moving the mouse selects text or moves a slider. */
const ELEMENTS_WITH_MOUSE_DRAGS = "input, textarea, select, [contenteditable], [role=slider]";

/** After a rest of this length, the panel isn't thrown. */
const REST_BEFORE_LIFTING_MS = 80;
/** How far a mouse may move during a click. */
const MOUSE_TOLERANCE_PX = 6;

/** Reports downward drags by finger or mouse, unless the content below them has to scroll first. */
export function followDrag(panel: HTMLElement, { onMove, onEnd }: DragHandlers): () => void {
	let dragStart: { x: number; y: number; target: Element } | undefined;
	let isDragging = false;
	let lastPoint = { y: 0, time: 0 };
	let speed = 0;

	const startDrag = (x: number, y: number, target: EventTarget | null) => {
		dragStart = target instanceof Element ? { x, y, target } : undefined;
		isDragging = false;
	};
	/** Returns true while the panel is being dragged. */
	const moveDrag = (x: number, y: number, time: number, tolerance: number): boolean => {
		if (!dragStart) return false;
		const distance = y - dragStart.y;
		if (!isDragging) {
			const sidewaysDistance = Math.abs(x - dragStart.x);
			if (Math.max(Math.abs(distance), sidewaysDistance) <= tolerance) return false;
			if (distance <= sidewaysDistance || isScrolled(dragStart.target, panel)) {
				dragStart = undefined;
				return false;
			}
			isDragging = true;
			lastPoint = { y, time };
		}
		if (time > lastPoint.time) speed = (y - lastPoint.y) / (time - lastPoint.time);
		lastPoint = { y, time };
		onMove(Math.max(0, distance));
		return true;
	};
	const endDrag = (time: number) => {
		if (dragStart && isDragging) {
			const hasRested = time - lastPoint.time > REST_BEFORE_LIFTING_MS;
			onEnd(Math.max(0, lastPoint.y - dragStart.y), hasRested ? 0 : speed);
		}
		dragStart = undefined;
	};

	const abortController = new AbortController();
	const { signal } = abortController;
	const listenOnPanel = panel.addEventListener.bind(panel);

	listenOnPanel(
		"touchstart",
		({ touches: [finger, secondFinger] }) => {
			if (finger) startDrag(finger.clientX, finger.clientY, secondFinger ? null : finger.target);
		},
		{ signal, passive: true },
	);
	// Only cancelling the very first movement prevents the browser from scrolling.
	listenOnPanel(
		"touchmove",
		(event) => {
			const [finger] = event.touches;
			if (!finger) return;
			const isMoving = moveDrag(finger.clientX, finger.clientY, event.timeStamp, 0);
			if (isMoving && event.cancelable) event.preventDefault();
		},
		{ signal, passive: false },
	);
	listenOnPanel("touchend", (event) => endDrag(event.timeStamp), { signal });
	listenOnPanel("touchcancel", (event) => endDrag(event.timeStamp), { signal });

	listenOnPanel(
		"mousedown",
		({ button, clientX, clientY, target }) => {
			if (button !== 0 || (target as Element).closest(ELEMENTS_WITH_MOUSE_DRAGS)) return;
			startDrag(clientX, clientY, target);
		},
		{ signal },
	);
	window.addEventListener(
		"mousemove",
		(event) => {
			if (event.buttons === 0) return endDrag(event.timeStamp);
			const { clientX, clientY, timeStamp } = event;
			const isMoving = moveDrag(clientX, clientY, timeStamp, MOUSE_TOLERANCE_PX);
			if (isMoving) getSelection()?.removeAllRanges();
		},
		{ signal },
	);
	window.addEventListener("mouseup", (event) => endDrag(event.timeStamp), { signal });
	// Releasing the mouse after a drag must not count as a click. A touch drag causes no click, so the next one counts,
	// e.g. on a question that the drag has opened.
	window.addEventListener(
		"pointerdown",
		() => {
			isDragging = false;
		},
		{ signal, capture: true },
	);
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
	return () => abortController.abort();
}
