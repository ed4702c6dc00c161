import { prefersReducedMotion } from "./prefersReducedMotion";

const EASE_IN = "cubic-bezier(0.2, 0, 0, 1)";
const EASE_OUT = "cubic-bezier(0.4, 0, 1, 1)";

/** How far the panel is moved down now, also during an animation. */
const getOffset = (panel: Element) => new DOMMatrix(getComputedStyle(panel).transform).m42;

/** Moves the panel and its backdrop with the finger, or animates them to open or closed. */
export function createSheetMotion(
	panel: HTMLElement,
	backdrop: HTMLElement,
	slideDuration: number,
	fadeDuration: number,
) {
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
		const isClosing = offset > 0;
		const isMotionReduced = prefersReducedMotion();
		moveTo(offset);
		const timing = {
			duration: isMotionReduced ? fadeDuration : slideDuration,
			easing: isClosing ? EASE_OUT : EASE_IN,
		};
		const panelKeyframes = isMotionReduced
			? { opacity: isClosing ? [1, 0] : [start.opacity, 1], transform: ["none", "none"] }
			: { transform: [`translateY(${start.offset}px)`, `translateY(${offset}px)`] };
		runningAnimations = [
			panel.animate(panelKeyframes, timing),
			backdrop.animate({ opacity: [start.opacity, isClosing ? 0 : 1] }, timing),
		];
		runningAnimations[0]!.onfinish = () => onFinished?.();
	};
	return { moveTo, animateTo };
}
