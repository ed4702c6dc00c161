import { act, renderHook } from "@testing-library/react-native";
import { outside } from "@/platform/outside";
import type { UploadItem } from "@/providers/FileUpload";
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
});
