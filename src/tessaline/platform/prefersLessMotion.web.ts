export const prefersLessMotion = (): boolean =>
	window.matchMedia("(prefers-reduced-motion: reduce)").matches;
