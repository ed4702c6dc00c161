import { type PointerEvent, useRef } from "react";
import type { DragProps } from "./Drag.types";

const SLACK = 6;
/** If the finger rests for this long before it lifts, its speed counts as 0. */
const REST = 80;

interface Pointer {
	id: number;
	x: number;
	y: number;
	axis?: "x" | "y";
	distance: number;
	speed: number;
	time: number;
}

export function Drag({ x, y, onPull, onEnd, children }: DragProps) {
	const pointer = useRef<Pointer>(undefined);
	/** The click event after a drag doesn't count as a press. */
	const wasDragged = useRef(false);

	const start = ({ pointerId: id, clientX, clientY, isPrimary, timeStamp }: PointerEvent) => {
		wasDragged.current = false;
		if (!isPrimary) return;
		pointer.current = { id, x: clientX, y: clientY, distance: 0, speed: 0, time: timeStamp };
	};
	const move = (event: PointerEvent) => {
		const held = pointer.current;
		if (held?.id !== event.pointerId) return;
		const across = event.clientX - held.x;
		const down = event.clientY - held.y;
		if (!held.axis) {
			if (Math.max(Math.abs(across), Math.abs(down)) < SLACK) return;
			held.axis = Math.abs(across) > Math.abs(down) ? "x" : "y";
			event.currentTarget.setPointerCapture(event.pointerId);
			wasDragged.current = true;
			if (held.axis === "y") onPull();
		}
		const distance = held.axis === "x" ? across : down;
		const passed = event.timeStamp - held.time;
		if (passed > 0) held.speed = ((distance - held.distance) / passed) * 1000;
		held.distance = distance;
		held.time = event.timeStamp;
		(held.axis === "x" ? x : y).setValue(distance);
	};
	const end = ({ pointerId, timeStamp }: PointerEvent) => {
		const held = pointer.current;
		if (held?.id !== pointerId) return;
		pointer.current = undefined;
		if (held.axis) onEnd(held.axis, held.distance, timeStamp - held.time > REST ? 0 : held.speed);
	};
	return (
		// biome-ignore lint/a11y/noStaticElementInteractions: keys and buttons do the same
		<div
			style={{ position: "absolute", inset: 0, touchAction: "none", userSelect: "none" }}
			onPointerDown={start}
			onPointerMove={move}
			onPointerUp={end}
			onPointerCancel={end}
			onDragStart={(event) => event.preventDefault()}
			onClickCapture={(event) => wasDragged.current && event.stopPropagation()}
		>
			{children}
		</div>
	);
}
