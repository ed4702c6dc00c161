import { renderHook } from "@testing-library/react-native";

let mockSides: Record<string, string | undefined>;
jest.mock("react-native-vision-camera", () => ({
	useOrientation: (source: string) => mockSides[source],
}));
jest.mock("react-native", () => {
	const native = jest.requireActual("react-native");
	native.Platform.OS = "android";
	return native;
});
const { useDeviceOrientation } = jest.requireActual("./useDeviceOrientation.native");

it.each([
	["a phone whose screen stays upright", "left", "up", "landscapeRight"],
	["the same, turned the other way", "right", "up", "landscapeLeft"],
	["a tablet whose screen rotates with it", "left", "left", "portrait"],
	["a tablet whose screen is still to follow", "up", "left", "landscapeLeft"],
	["a phone that lies flat", undefined, "up", "unknown"],
])("tells how %s is held in relation to its screen", (_, device, screen, held) => {
	mockSides = { device, interface: screen };
	expect(renderHook(useDeviceOrientation).result.current).toBe(held);
});
