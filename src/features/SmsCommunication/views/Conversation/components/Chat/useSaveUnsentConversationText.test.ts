import { act, renderHook } from "@testing-library/react-native";
import { readUnsentText } from "./unsentTexts";
import { useSaveUnsentConversationText } from "./useSaveUnsentConversationText";

test("an unsent text is there again once a template was changed and sent", () => {
	const open = (template?: string) =>
		renderHook(() => useSaveUnsentConversationText("1", template));
	const before = open();
	act(() => before.result.current.setTextCache("About the gate:"));
	before.unmount();

	const { result, unmount } = open("On my way");
	act(() => result.current.setTextCache("On my way!"));
	expect(result.current.cachedText).toBe("On my way!");
	act(() => result.current.clearTextCache());
	expect(result.current.cachedText).toBe("About the gate:");
	unmount();
	expect(readUnsentText("1")).toBe("About the gate:");
});

test("a text that was sent from the same conversation above isn't there any more on the way back", () => {
	jest.useFakeTimers();
	const below = renderHook(() => useSaveUnsentConversationText("2"));
	act(() => below.result.current.setTextCache("On my way"));
	act(() => jest.advanceTimersByTime(1000));
	const above = renderHook(() => useSaveUnsentConversationText("2"));
	expect(above.result.current.cachedText).toBe("On my way");
	act(() => above.result.current.clearTextCache());
	above.unmount();
	expect(below.result.current.cachedText).toBe("");
	jest.useRealTimers();
});
