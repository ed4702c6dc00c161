import { outside } from "@/platform/outside";
import { pause } from "@/utils/pause";
import { whileOnline } from "./timers";

test("an arrival without a network waits two seconds, and one whose network is reported late is sent", async () => {
	jest.useFakeTimers();
	const neverAnswered = new Promise<string>(() => undefined);
	const waited = whileOnline(neverAnswered);
	await outside.send("network", { isConnected: false });
	await jest.advanceTimersByTimeAsync(2000);
	expect(await waited).toBeUndefined();

	// The phone starts the app before it reports its connection.
	const started = whileOnline(pause(1500).then(() => "started"));
	await jest.advanceTimersByTimeAsync(200);
	await outside.send("network", { isConnected: true });
	await jest.advanceTimersByTimeAsync(2000);
	expect(await started).toBe("started");
});
