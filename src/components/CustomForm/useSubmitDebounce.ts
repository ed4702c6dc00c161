import { useMemo } from "react";

/** Blocks a submit while another one runs, or right after it. */
export const useSubmitDebounce = (interval = 1000) =>
	useMemo(() => {
		let isBusy = false;
		let acceptedAt = 0;
		return {
			/** Returns true if this submit must not be sent. */
			shouldDebounce(): boolean {
				const now = Date.now();
				if (isBusy || now - acceptedAt < interval) return true;
				isBusy = true;
				acceptedAt = now;
				return false;
			},
			clearDebounce(): void {
				isBusy = false;
			},
		};
	}, [interval]);
