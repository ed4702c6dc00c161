import { act, render } from "@testing-library/react-native";
import type { ComponentType } from "react";
import type { CameraViewProps } from "./types";

const mockBack = { hasFlash: true, hasTorch: true, minZoom: 1, maxZoom: 5 };
let mockShown: Record<string, unknown> = {};
let mockGo: (state: string) => void;
jest.mock("react-native-vision-camera", () => ({
	Camera: ({ ref, ...props }: { ref: { current: object } }) => {
		ref.current = { controller: { zoom: 1, displayableZoomFactor: 1 } };
		mockShown = props;
		return null;
	},
	CommonResolutions: {},
	useCameraDevice: () => mockBack,
	usePhotoOutput: () => mockBack,
}));
jest.mock("@/utils/appState", () => ({
	useAppState: (listener: typeof mockGo) => {
		mockGo = listener;
	},
}));
const { CameraView }: { CameraView: ComponentType<CameraViewProps> } =
	jest.requireActual("./CameraView.native");

it("releases the camera in the background, and switches the torch on again afterwards", () => {
	const onProblem = jest.fn();
	render(
		<CameraView
			ref={null}
			side="back"
			isTorchOn
			size={{}}
			onReady={() => undefined}
			onProblem={onProblem}
		/>,
	);
	const showPicture = () => act(() => (mockShown.onPreviewStarted as () => void)());
	showPicture();
	expect(mockShown).toMatchObject({ isActive: true, torchMode: "on" });
	act(() => mockGo("background"));
	expect(mockShown).toMatchObject({ isActive: false, torchMode: undefined });
	act(() => mockGo("active"));
	expect(mockShown).toMatchObject({ isActive: true, torchMode: undefined });
	// An error while the preview runs isn't reported, since closing the camera would lose the photos taken so far.
	act(() => (mockShown.onError as (error: Error) => void)(new Error("Refused")));
	expect(onProblem).not.toHaveBeenCalled();
	showPicture();
	expect(mockShown).toMatchObject({ torchMode: "on" });
});
