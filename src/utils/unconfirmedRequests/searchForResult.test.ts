import { pause } from "@/utils/pause";
import { defaultRequestTimings, requestTimings, searchForResult } from ".";

test("time spent in the phone's settings doesn't shorten the search", async () => {
	Object.assign(requestTimings, defaultRequestTimings);
	jest.useFakeTimers();
	let hasLine = false;
	const queryResult = () =>
		pause(300).then(() => (hasLine ? "the payment" : Promise.reject(new Error("No line"))));
	const outcome = searchForResult({ sentAt: Date.now() }, queryResult);
	await jest.advanceTimersByTimeAsync(500);
	// The app is in the background for five minutes, in which no timer runs.
	jest.setSystemTime(Date.now() + 300_000);
	hasLine = true;
	await jest.advanceTimersByTimeAsync(20_000);
	expect(await outcome).toEqual({ type: "found", found: "the payment" });
});
