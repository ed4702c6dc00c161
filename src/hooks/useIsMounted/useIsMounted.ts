import { useCallback, useEffect, useRef } from "react";

/** For code that goes on after waiting: is the component that asked still there? */
export function useIsMounted(): () => boolean {
	const isMounted = useRef(false);
	useEffect(() => {
		isMounted.current = true;
		return () => {
			isMounted.current = false;
		};
	}, []);
	return useCallback(() => isMounted.current, []);
}
