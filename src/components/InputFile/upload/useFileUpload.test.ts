import { act, renderHook } from "@testing-library/react-native";
import { outside } from "@/platform/outside";
import { buildFileUpload, type UploadItem } from "@/providers/FileUpload";
import { useFileUpload } from "./useFileUpload";

test("only a screen with a running upload is told that the connection was lost", async () => {
	const onWait = jest.fn();
	const { result } = renderHook(() =>
		useFileUpload({
			getUploadParams: () => new Promise(() => undefined),
			callbacks: {},
			onWait,
		}),
	);
	const network = (isConnected: boolean) =>
		act(() => outside.send("network", { isConnected }) as Promise<void>);
	await network(false);
	expect(onWait).not.toHaveBeenCalled();
	await network(true);
	const file = { sourceFile: { name: "1.jpg" }, fileUpload: { uuid: "1" } };
	act(() => result.current.uploadFiles([file as unknown as UploadItem]));
	await network(false);
	expect(onWait).toHaveBeenCalledTimes(1);
	await network(true);
});

test("a user whose phone is connected but gets nothing through is told once, and only on the open screen", async () => {
	jest.useFakeTimers();
	const onWait = jest.fn();
	const getUploadParams = jest.fn().mockRejectedValue(new TypeError("Network request failed"));
	const { result, unmount } = renderHook(() =>
		useFileUpload({ getUploadParams, callbacks: {}, onWait }),
	);
	const choose = (batchId: string) => {
		const sourceFile = { name: "gate.jpg", type: "image/jpeg", size: 9, file: new Blob(["x"]) };
		const fileUpload = buildFileUpload(sourceFile, batchId, 1);
		result.current.uploadFiles([{ sourceFile, fileUpload }]);
	};
	choose("first");
	await act(() => jest.advanceTimersByTimeAsync(25_000));
	expect(onWait).toHaveBeenCalledTimes(1);
	await act(() => jest.advanceTimersByTimeAsync(60_000));
	expect(getUploadParams.mock.calls.length).toBeGreaterThan(5);
	choose("second");
	unmount();
	await jest.advanceTimersByTimeAsync(60_000);
	expect(onWait).toHaveBeenCalledTimes(1);
	jest.useRealTimers();
});
