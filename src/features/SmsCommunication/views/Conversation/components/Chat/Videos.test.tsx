import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import type { ChatMessage } from "./chatMessages";
import { Videos } from "./Videos";

const mockPlayed: string[] = [];
jest.mock("@/platform/players", () => ({
	VideoPlayer({ source }: { source: string }) {
		mockPlayed.push(source);
		return null;
	},
}));
jest.mock("@/utils/createThumbnail", () => ({ createThumbnail: async () => ({ thumbnail: "" }) }));

test("a video plays on when the conversation is fetched again, which signs its address anew", async () => {
	const signed = (signature: number) => (
		<IntlProvider locale="en">
			<Videos
				message={{ key: "1", video: `https://files/leak.mp4?signed=${signature}` } as ChatMessage}
			/>
		</IntlProvider>
	);
	render(signed(1));
	await act(async () => undefined);
	fireEvent.press(screen.getByLabelText("video"));
	screen.rerender(signed(2));
	await act(async () => undefined);
	expect(new Set(mockPlayed)).toEqual(new Set(["https://files/leak.mp4?signed=1"]));
	expect(screen.queryByRole("button")).toBeNull();
});
