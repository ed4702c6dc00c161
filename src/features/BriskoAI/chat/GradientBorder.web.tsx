import { useEffect, useId, useRef } from "react";
import { type GradientBorderProps, RADIUS, STILL, TURN } from "./GradientBorder.types";

/** The browser draws it by itself, without a library. */
export function GradientBorder({
	width,
	height,
	inset,
	radius,
	strokeWidth,
	stops,
	animated,
}: GradientBorderProps) {
	const id = useId();
	const gradient = useRef<SVGRadialGradientElement>(null);
	useEffect(() => {
		const place = (cx: number, cy: number) => {
			gradient.current?.setAttribute("cx", String(cx));
			gradient.current?.setAttribute("cy", String(cy));
		};
		if (!animated || matchMedia("(prefers-reduced-motion: reduce)").matches) return;
		const start = performance.now();
		let frame = requestAnimationFrame(function turn(now) {
			const phase = (2 * Math.PI * (now - start)) / TURN;
			place(0.5 + 0.2 * Math.cos(phase), 0.5 + 0.2 * Math.sin(phase));
			frame = requestAnimationFrame(turn);
		});
		return () => {
			cancelAnimationFrame(frame);
			place(STILL.cx, STILL.cy);
		};
	}, [animated]);
	return (
		<svg width={width} height={height} style={{ display: "block" }} aria-hidden>
			<radialGradient ref={gradient} id={id} r={RADIUS} {...STILL}>
				{stops.map(({ color, offset }) => (
					<stop key={offset} offset={offset} stopColor={color} />
				))}
			</radialGradient>
			<rect
				x={inset}
				y={inset}
				width={Math.max(0, width - 2 * inset)}
				height={Math.max(0, height - 2 * inset)}
				rx={radius}
				fill="none"
				stroke={`url(#${id})`}
				strokeWidth={strokeWidth}
			/>
		</svg>
	);
}
