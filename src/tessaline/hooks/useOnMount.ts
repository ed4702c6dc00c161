import { useEffect, useRef } from "react";

/** Runs once, after the first render. */
export function useOnMount(callback: () => void): void {
	const firstCallbackRef = useRef(callback);
	useEffect(() => firstCallbackRef.current(), []);
}
