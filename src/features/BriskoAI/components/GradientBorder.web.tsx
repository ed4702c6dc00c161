import { useEffect, useRef } from "react";
import {
	drawingOf,
	type GradientBorderProps,
	placeAt,
	stillPlace,
	TURN,
} from "./GradientBorder.types";

const STEPS = 24;

const translate = ({ x, y }: { x: number; y: number }) => `translate(${x}px, ${y}px)`;

/** Drawn once, then moved by a browser animation, which runs smoothly even while the app is busy. */
export function GradientBorder({ width, height, stops, animated }: GradientBorderProps) {
	const drawing = useRef<HTMLDivElement>(null);
	useEffect(() => {
		const isCalm = globalThis.matchMedia?.("(prefers-reduced-motion: reduce)").matches;
		if (!animated || isCalm || !drawing.current?.animate) return;
		const turn = Array.from({ length: STEPS + 1 }, (_, step) => ({
			transform: translate(placeAt((2 * Math.PI * step) / STEPS, width, height)),
		}));
		const animation = drawing.current.animate(turn, {
			duration: TURN,
			iterations: Number.POSITIVE_INFINITY,
		});
		return () => animation.cancel();
	}, [animated, width, height]);
	const { radius, ...frame } = drawingOf(width, height);
	const colors = stops.map(({ color, offset }) => `${color} ${offset * 100}%`).join(", ");
	const size = `${radius * frame.width}px ${radius * frame.height}px`;
	return (
		<div
			ref={drawing}
			aria-hidden
			style={{
				position: "absolute",
				...frame,
				willChange: "transform",
				transform: translate(stillPlace(width, height)),
				backgroundImage: `radial-gradient(${size} at center, ${colors})`,
			}}
		/>
	);
}
