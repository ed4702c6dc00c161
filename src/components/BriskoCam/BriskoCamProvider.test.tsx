import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { navigateWhenReady } from "@/navigation/routes";
import { FlagExperimentContext } from "@/providers/FlagExperiment";
import { BriskoCamProvider, CameraBusyError, InvalidOptionsError, useBriskoCam } from ".";

jest.mock("@/navigation/routes", () => ({
	...jest.requireActual("@/navigation/routes"),
	navigateWhenReady: jest.fn(async () => undefined),
}));

const flags = { flags: { flagEnabled: () => true } } as never;
const wrapper = ({ children }: PropsWithChildren) => (
	<FlagExperimentContext value={flags}>
		<BriskoCamProvider>{children}</BriskoCamProvider>
	</FlagExperimentContext>
);
const show = () => renderHook(useBriskoCam, { wrapper }).result;
const photos = [{ uri: "file://1.jpg" }];

test("runs one session at a time: the first gets its photos, and a second one is refused", async () => {
	const camera = show();
	let first: Promise<unknown> | undefined;
	await act(async () => {
		first = camera.current.openCamera();
		// The screen is still opening.
		await expect(camera.current.openCamera()).rejects.toThrow(CameraBusyError);
	});
	expect(camera.current.isBusy).toBe(true);
	await act(async () => {
		camera.current.resolveCurrent(photos);
		// The screen is unmounted afterwards.
		camera.current.cancelCurrent();
	});
	expect(await first).toBe(photos);
	expect(camera.current.isBusy).toBe(false);
});

test("leaving the camera returns no photos, and it can be opened again", async () => {
	const camera = show();
	for (const _ of ["once", "again"]) {
		let session: Promise<unknown> | undefined;
		await act(async () => {
			session = camera.current.openCamera();
		});
		await act(async () => camera.current.cancelCurrent());
		expect(await session).toBeNull();
	}
});

test("a camera that can't be opened isn't busy for ever", async () => {
	const camera = show();
	for (const maxLimit of [0, 2.5, Number.NaN])
		await expect(camera.current.openCamera({ maxLimit })).rejects.toThrow(InvalidOptionsError);
	jest.mocked(navigateWhenReady).mockRejectedValueOnce(new Error("No such screen"));
	await act(() => expect(camera.current.openCamera()).rejects.toThrow("No such screen"));
	expect(camera.current.isBusy).toBe(false);
});
