import { outside } from "@/platform/outside";
import { whileOnline } from "./timers";

test("an arrival in a cellar is done with as soon as the phone says that it has no network", async () => {
	const neverAnswered = new Promise<string>(() => undefined);
	const waited = whileOnline(neverAnswered);
	await outside.send("network", { isConnected: false });
	expect(await waited).toBeUndefined();
	expect(await whileOnline(neverAnswered)).toBeUndefined();
	await outside.send("network", { isConnected: true });
	expect(await whileOnline(Promise.resolve("started"))).toBe("started");
});
