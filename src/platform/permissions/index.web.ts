import { browserStore } from "../browserStore";
import { outside } from "../outside";
import type { PermissionName, PermissionStatus, Permissions } from "./types";

declare module "../outside" {
	interface Questions {
		"may the app use the camera?": PermissionStatus;
		"may the app use the microphone?": PermissionStatus;
		"may the app see the photos?": PermissionStatus;
		"may the app always see where the phone is?": PermissionStatus;
		"may the app see how the person moves?": PermissionStatus;
		"may the app track the person?": PermissionStatus;
		"may the app work while the phone saves its battery?": boolean;
	}
	interface Reports {
		"settings opened": undefined;
	}
}

const questions = {
	camera: "may the app use the camera?",
	microphone: "may the app use the microphone?",
	photoLibrary: "may the app see the photos?",
	location: "may the app always see where the phone is?",
	physicalActivity: "may the app see how the person moves?",
	tracking: "may the app track the person?",
} as const;

/** An answer is remembered, as on a phone. */
const statusStore = browserStore("phone's permission:");
const statusOf = (name: PermissionName) => statusStore.read(name) as PermissionStatus | null;

export const permissions: Permissions = {
	check: async (name) => statusOf(name) ?? "denied",
	async request(name) {
		const knownStatus = statusOf(name);
		if (knownStatus && knownStatus !== "denied") return knownStatus;
		const answer = await outside.ask(questions[name], "granted");
		statusStore.write(name, answer);
		return answer;
	},
	isIgnoringBatteryOptimization: () =>
		outside.ask("may the app work while the phone saves its battery?", true),
	openSettings: () => outside.report("settings opened", undefined),
};

export type { PermissionName, PermissionStatus } from "./types";
