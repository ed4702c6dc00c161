import { findSent } from ".";

test("whoever was in the phone's settings for some minutes is told what became of it all the same", async () => {
	jest.useFakeTimers();
	const look = jest
		.fn()
		.mockResolvedValue("the payment")
		.mockRejectedValueOnce(new Error("No line"));
	const trace = findSent({ sentAt: Date.now() }, look);
	await jest.advanceTimersByTimeAsync(500);
	// No timer runs meanwhile.
	jest.setSystemTime(Date.now() + 300_000);
	await jest.advanceTimersByTimeAsync(20_000);
	expect(await trace).toEqual({ type: "found", found: "the payment" });
});
