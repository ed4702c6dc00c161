import type { FormSubmitError } from "@/tessaline";
import type { SubmissionOutcome } from "./types";

interface WaitingScreen {
	resolve: (outcome: SubmissionOutcome) => void;
	reject: (error: FormSubmitError) => void;
}

/** The screens that wait for the outcome of a save, by the save's id. Their button is busy meanwhile. */
export function createWaitingScreens() {
	const screens = new Map<string, WaitingScreen>();
	return {
		get: (id: string) => screens.get(id),

		/** Resolves or rejects as the queue decides, and after `timeoutMs` with `getTimeoutOutcome`. */
		waitForOutcome(
			id: string,
			timeoutMs: number,
			getTimeoutOutcome: () => SubmissionOutcome,
		): Promise<SubmissionOutcome> {
			return new Promise((resolve, reject) => {
				const endWait = () => {
					clearTimeout(timer);
					screens.delete(id);
				};
				const screen: WaitingScreen = {
					resolve(outcome) {
						endWait();
						resolve(outcome);
					},
					reject(error) {
						endWait();
						reject(error);
					},
				};
				const timer = setTimeout(() => screen.resolve(getTimeoutOutcome()), timeoutMs);
				screens.set(id, screen);
			});
		},

		/** Another user has signed in. */
		clear: () => screens.clear(),
	};
}

export type WaitingScreens = ReturnType<typeof createWaitingScreens>;
