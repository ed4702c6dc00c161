import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { alerts } from "@/platform/alerts";
import { BriskoCamera } from "./BriskoCamera";
import type { CameraFrame } from "./CameraFrame";
import type { PhotoAsset } from "./types";

type Frame = Parameters<typeof CameraFrame>[0];

let mockAnswer: { photo: (photo: PhotoAsset) => void; fail: (error: Error) => void };

jest.mock("@/hooks/useConfirmBeforeBack", () => ({
	useConfirmBeforeBack: () => ({ current: () => undefined }),
}));
jest.mock("@/platform/camera", () => ({ useDeviceOrientation: () => "portrait" }));
jest.mock("react-native-safe-area-context", () => ({ useSafeAreaInsets: () => ({}) }));
jest.mock("./CameraFrame", () => {
	const { useEffect, useImperativeHandle } = jest.requireActual("react");
	return {
		CameraFrame: ({ cameraRef, onReady }: Pick<Frame, "cameraRef" | "onReady">) => {
			const takePhoto = () =>
				new Promise<PhotoAsset>((photo, fail) => {
					mockAnswer = { photo, fail };
				});
			useImperativeHandle(cameraRef, () => ({ takePhoto }));
			useEffect(() => onReady({} as never), [onReady]);
			return null;
		},
	};
});

test("a photo isn't lost if “Done” is pressed before the phone has it", async () => {
	const onDone = jest.fn();
	jest.spyOn(alerts, "alert").mockReturnValue(undefined);
	render(
		<IntlProvider locale="en">
			<BriskoCamera
				onCancel={jest.fn()}
				onDoneCapturing={onDone}
				maxLimit={5}
				size={{ longestSide: 1600, quality: 0.8 }}
			/>
		</IntlProvider>,
	);
	const takeAndFinish = () => {
		fireEvent.press(screen.getByRole("button", { name: "Take photo" }));
		fireEvent.press(screen.getByRole("button", { name: "Done" }));
	};

	takeAndFinish();
	await act(async () => mockAnswer.fail(new Error("The camera was busy")));
	expect(onDone).not.toHaveBeenCalled();

	takeAndFinish();
	expect(onDone).not.toHaveBeenCalled();
	const photo = { uri: "file://receipt.jpg" };
	await act(async () => mockAnswer.photo(photo));
	expect(onDone.mock.calls).toEqual([[[photo]]]);
});
