import { recordError } from "@/utils/logging";
import { iphoneModule } from "../briskoNative/iphoneModule";
import type { ListenToButtons, Press } from "./types";

/** The app's own module stores the presses, since an iPhone may suspend a closed app before its script has loaded. */
async function takePresses(): Promise<Press[]> {
	const presses = (await iphoneModule?.takeButtonPresses()) ?? [];
	return presses.map(({ id, button, at, data }) => ({
		notification: { id, data: JSON.parse(data), remote: false },
		pressAction: { id: button },
		at: new Date(at),
	}));
}

let runningHandlers = 0;

function listenToModule(onPress: Parameters<ListenToButtons>[0]): void {
	const handlePresses = async () => {
		runningHandlers++;
		try {
			const presses = await takePresses();
			await Promise.all(presses.map(onPress));
		} finally {
			runningHandlers--;
			if (runningHandlers === 0) await iphoneModule?.endBackgroundTask();
		}
	};
	const start = () => void handlePresses().catch(recordError);
	iphoneModule?.addListener("onButtonPress", start);
	start();
}

export const listenToButtons: ListenToButtons | undefined = iphoneModule && listenToModule;

/** Discards presses of the user who has just logged out. */
export async function discardButtonPresses(): Promise<void> {
	await takePresses();
}
