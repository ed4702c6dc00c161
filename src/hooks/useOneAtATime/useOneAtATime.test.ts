import { act, renderHook } from "@testing-library/react-native";
import { useOneAtATime } from "./useOneAtATime";

it("runs once for several calls at the same time, and again after that has ended, even with an error", async () => {
	const ends: (() => void)[] = [];
	const action = jest.fn(
		(fails: boolean) =>
			new Promise<string>((resolve, reject) =>
				ends.push(() => (fails ? reject(new Error("no answer")) : resolve("done"))),
			),
	);
	const { result } = renderHook(() => useOneAtATime(action));
	const run = (fails: boolean) => result.current[0](fails);

	let both: Promise<unknown[]> | undefined;
	act(() => {
		both = Promise.allSettled([run(true), run(false)]);
	});
	expect(result.current[1]).toBe(true);
	await act(async () => {
		ends[0]?.();
		await both;
	});
	expect(action).toHaveBeenCalledTimes(1);
	expect(await both).toMatchObject([{ status: "rejected" }, { status: "rejected" }]);
	expect(result.current[1]).toBe(false);

	await act(async () => {
		const next = run(false);
		ends[1]?.();
		expect(await next).toBe("done");
	});
});
