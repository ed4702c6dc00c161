import { act, renderHook } from "@testing-library/react-native";
import { useAudioEngine } from "./useAudioEngine";

test("a drag moves the recording once the finger leaves, whatever is played meanwhile", () => {
	const { result } = renderHook(() => useAudioEngine(true));
	const seek = jest.fn();
	result.current.videoRef.current = { seek };
	const run = (step: (engine: typeof result.current) => void) => act(() => step(result.current));

	run(({ onLoad }) => onLoad({ duration: 40 }));
	run(({ togglePlayback }) => togglePlayback());
	run(({ onProgress }) => onProgress({ currentTime: 4 }));
	run(({ onSeekStart }) => onSeekStart(10));
	run(({ onSeekPreview }) => onSeekPreview(20));
	run(({ onProgress }) => onProgress({ currentTime: 5 }));
	expect(result.current).toMatchObject({ shownTime: 20, progressRatio: 0.5 });
	expect(seek).not.toHaveBeenCalled();
	run(({ onSeekCommit }) => onSeekCommit(90));
	expect(seek).toHaveBeenCalledWith(40);

	run(({ onEnd }) => onEnd());
	expect(seek).toHaveBeenLastCalledWith(0);
	expect(result.current).toMatchObject({ paused: true, shownTime: 0 });
});
