import { act, render } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Platform } from "react-native";
import { conversation } from "../voice/conversation";
import type { AudioPlayerProps } from "./types";

const mockCalls: string[] = [];
let tell: (status: object) => void = () => undefined;
const mockPlayer = {
	play: () => mockCalls.push("play"),
	pause: () => mockCalls.push("pause"),
	seekTo: async () => undefined,
	addListener: (_: string, listener: typeof tell) => {
		tell = listener;
		return { remove: () => undefined };
	},
};
jest.mock("expo-video", () => ({}));
jest.mock("expo-audio", () => ({
	useAudioPlayer: () => mockPlayer,
	setAudioModeAsync: async () => void mockCalls.push("sound for players"),
	setIsAudioActiveAsync: async () => void mockCalls.push("sound given back"),
}));

const { AudioPlayer }: { AudioPlayer: ComponentType<AudioPlayerProps> } =
	jest.requireActual("./index.native");

const events = {
	onLoad: jest.fn(),
	onProgress: jest.fn(),
	onBuffer: jest.fn(),
	onPause: jest.fn(),
	onEnd: jest.fn(),
	onError: jest.fn(),
};
const show = (paused: boolean) => <AudioPlayer source="call.mp3" paused={paused} {...events} />;

beforeEach(() => {
	mockCalls.length = 0;
	Platform.OS = "ios";
});

it.each([
	["a silent phone", false, ["sound for players", "play", "pause", "sound given back"]],
	["a talk with the assistant", true, ["play", "pause"]],
])("changes the audio session only outside a conversation: %s", async (_, isUnderWay, expected) => {
	conversation.isRunning = isUnderWay;
	const { rerender } = render(show(true));
	await act(async () => undefined);
	expect(mockCalls).toEqual([]);
	await act(async () => rerender(show(false)));
	await act(async () => rerender(show(true)));
	expect(mockCalls).toEqual(expected);
});

it("reports only once that a recording has loaded, though Android does so after each seek", () => {
	render(show(true));
	for (const isLoaded of [false, true, false, true]) tell({ isLoaded, isBuffering: !isLoaded });
	expect(events.onLoad).toHaveBeenCalledTimes(1);
});

it("reports that the phone has paused a recording, but not a wait for its next part", () => {
	render(show(false));
	const pauses = ["paused", "playing", "waiting", "playing", "paused", "paused"].map(
		(timeControlStatus) => {
			tell({ timeControlStatus, playing: timeControlStatus === "playing", isLoaded: true });
			return events.onPause.mock.calls.length;
		},
	);
	expect(pauses).toEqual([0, 0, 0, 0, 1, 1]);
});
