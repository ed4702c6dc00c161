import { recordError } from "@/utils/logging";
import { own } from "../briskoNative/own";
import type { HearButtons, Press } from "./types";

/** The app's own module stores the presses, since an iPhone may suspend a closed app before its script has loaded. */
async function take(): Promise<Press[]> {
	const presses = (await own?.takeButtonPresses()) ?? [];
	return presses.map(({ id, button, at, data }) => ({
		notification: { id, data: JSON.parse(data), remote: false },
		pressAction: { id: button },
		at: new Date(at),
	}));
}

let underWay = 0;

function listen(hear: Parameters<HearButtons>[0]): void {
	const deal = async () => {
		underWay++;
		try {
			await Promise.all((await take()).map(hear));
		} finally {
			if (--underWay === 0) await own?.endBackgroundTask();
		}
	};
	const start = () => void deal().catch(recordError);
	own?.addListener("onButtonPress", start);
	start();
}

export const hearButtons: HearButtons | undefined = own && listen;

/** Discards presses of the user who has just logged out. */
export const forgetButtons = async (): Promise<void> => void (await take());
