import { useEffect } from "react";
import { useLatest } from "@/utils/useLatest";

/** Turns the pages by keyboard. */
export function useArrowKeys(turn: (step: -1 | 1) => void): void {
	const latest = useLatest(turn);
	useEffect(() => {
		const press = ({ key }: KeyboardEvent) => {
			if (key === "ArrowLeft") latest.current(-1);
			if (key === "ArrowRight") latest.current(1);
		};
		document.addEventListener("keydown", press, { capture: true });
		return () => document.removeEventListener("keydown", press, { capture: true });
	}, []);
}
