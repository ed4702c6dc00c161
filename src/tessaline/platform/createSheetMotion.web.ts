import { prefersReducedMotion } from "./prefersReducedMotion";

const EASE_IN = "cubic-bezier(0.2, 0, 0, 1)";
const EASE_OUT = "cubic-bezier(0.4, 0, 1, 1)";

/** How far the panel is moved down now, also during an animation. */
const getOffset = (panel: Element) => new DOMMatrix(getComputedStyle(panel).transform).m42;

interface SheetMotionOptions {
	panel: HTMLElement;
	backdrop: HTMLElement;
	slideDuration: number;
	fadeDuration: number;
	/** Called when the panel has left the screen. */
	onClosed: () => void;
}

/** Moves the panel and its backdrop with the finger, or animates them to open or closed. */
export function createSheetMotion({
	panel,
	backdrop,
	slideDuration,
	fadeDuration,
	onClosed,
}: SheetMotionOptions) {
	let isClosing = false;
	let runningAnimations: Animation[] = [];

	const moveTo = (offset: number) => {
		const opacity = 1 - offset / (panel.offsetHeight || 1);
		for (const animation of runningAnimations) animation.cancel();
		runningAnimations = [];
		panel.style.transform = `translateY(${offset}px)`;
		backdrop.style.opacity = String(opacity);
	};
	const animateTo = (offset: number, onFinished?: () => void) => {
		const start = { offset: getOffset(panel), opacity: Number(getComputedStyle(backdrop).opacity) };
		const movesOut = offset > 0;
		const isMotionReduced = prefersReducedMotion();
		moveTo(offset);
		const timing = {
			duration: isMotionReduced ? fadeDuration : slideDuration,
			easing: movesOut ? EASE_OUT : EASE_IN,
		};
		const panelKeyframes = isMotionReduced
			? { opacity: movesOut ? [1, 0] : [start.opacity, 1], transform: ["none", "none"] }
			: { transform: [`translateY(${start.offset}px)`, `translateY(${offset}px)`] };
		const panelAnimation = panel.animate(panelKeyframes, timing);
		panelAnimation.onfinish = () => onFinished?.();
		const backdropKeyframes = { opacity: [start.opacity, movesOut ? 0 : 1] };
		runningAnimations = [panelAnimation, backdrop.animate(backdropKeyframes, timing)];
	};

	/**
	 * The panel and its backdrop ignore presses while they move. The second half of a double tap would hit what has just
	 * appeared under the finger, or send something again.
	 */
	const setAcceptsPresses = (acceptsPresses: boolean) => {
		for (const element of [panel, backdrop])
			element.style.pointerEvents = acceptsPresses ? "" : "none";
	};
	const slideIn = () => {
		setAcceptsPresses(false);
		animateTo(0, () => setAcceptsPresses(true));
	};

	return {
		isClosing: () => isClosing,
		/** For a panel that has just been mounted. */
		slideInFromBelow() {
			moveTo(panel.offsetHeight);
			slideIn();
		},
		/** Brings a closing panel back. */
		open() {
			if (!isClosing) return;
			isClosing = false;
			slideIn();
		},
		close() {
			if (isClosing) return;
			isClosing = true;
			setAcceptsPresses(false);
			animateTo(panel.offsetHeight, onClosed);
		},
		moveTo,
		returnToPlace: () => animateTo(0),
	};
}
