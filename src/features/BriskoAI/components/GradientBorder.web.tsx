import { useEffect, useRef } from "react";
import {
	type GradientBorderProps,
	getDrawingFrame,
	getRotatingOffset,
	getStillOffset,
	ROTATION_MS,
} from "./gradientBorderGeometry";

const KEYFRAME_COUNT = 24;

const translate = ({ x, y }: { x: number; y: number }) => `translate(${x}px, ${y}px)`;

/** Drawn once, then moved by a browser animation, which runs smoothly even while the app is busy. */
export function GradientBorder({ width, height, stops, animated }: GradientBorderProps) {
	const drawingRef = useRef<HTMLDivElement>(null);
	useEffect(() => {
		const isMotionReduced = globalThis.matchMedia?.("(prefers-reduced-motion: reduce)").matches;
		if (!animated || isMotionReduced || !drawingRef.current?.animate) return;
		const keyframes = Array.from({ length: KEYFRAME_COUNT + 1 }, (_, step) => ({
			transform: translate(getRotatingOffset((2 * Math.PI * step) / KEYFRAME_COUNT, width, height)),
		}));
		const animation = drawingRef.current.animate(keyframes, {
			duration: ROTATION_MS,
			iterations: Number.POSITIVE_INFINITY,
		});
		return () => animation.cancel();
	}, [animated, width, height]);
	const { radius, ...frame } = getDrawingFrame(width, height);
	const colors = stops.map(({ color, offset }) => `${color} ${offset * 100}%`).join(", ");
	const size = `${radius * frame.width}px ${radius * frame.height}px`;
	return (
		<div
			ref={drawingRef}
			aria-hidden
			style={{
				position: "absolute",
				...frame,
				willChange: "transform",
				transform: translate(getStillOffset(width, height)),
				backgroundImage: `radial-gradient(${size} at center, ${colors})`,
			}}
		/>
	);
}
