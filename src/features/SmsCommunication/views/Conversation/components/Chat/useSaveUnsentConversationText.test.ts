import { act, renderHook } from "@testing-library/react-native";
import { readUnsentText, useSaveUnsentConversationText } from "./useSaveUnsentConversationText";

test("an unsent text is there again once a ready-made one was changed and sent", () => {
	const open = (readyMade?: string) =>
		renderHook(() => useSaveUnsentConversationText("1", readyMade));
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
