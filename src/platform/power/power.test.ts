import type { Power } from "./types";

/** As on Android: only the first wake lock keeps the screen on, and without a window all calls fail. */
const mockPhone = { wishes: new Set<string>(), hasWindow: true, isLit: false };
jest.mock("expo-battery", () => ({ BatteryState: {} }));
jest.mock("expo-keep-awake", () => ({
	async activateKeepAwakeAsync(wish: string) {
		if (!mockPhone.hasWindow) throw new Error("Missing activity");
		if (!mockPhone.wishes.size) mockPhone.isLit = true;
		mockPhone.wishes.add(wish);
	},
	async deactivateKeepAwake(wish: string) {
		if (!mockPhone.hasWindow) throw new Error("Missing activity");
		mockPhone.wishes.delete(wish);
		if (!mockPhone.wishes.size) mockPhone.isLit = false;
	},
}));
const { power }: { power: Power } = jest.requireActual("./index");

test("the screen can be kept on again after the app was swiped away while it was kept on", async () => {
	const sleep = power.keepAwake();
	expect(mockPhone.isLit).toBe(true);
	Object.assign(mockPhone, { hasWindow: false, isLit: false });
	sleep();
	await new Promise(setImmediate);

	mockPhone.hasWindow = true;
	const sleepAgain = power.keepAwake();
	expect(mockPhone.isLit).toBe(true);
	sleepAgain();
	expect(mockPhone.isLit).toBe(false);
});
