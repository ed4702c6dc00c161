import { fireEvent, render, screen } from "@testing-library/react-native";
import { Banner } from "./Banner";
import type { BannerProps } from "./types";

const action = { label: "Check again", onPress: jest.fn() };

it.each<[string, Omit<BannerProps, "type">, boolean]>([
	["a text", { text: "No answer", action }, true],
	["one child", { children: "No answer", action }, true],
	["a text and a child", { text: "No answer", children: "At all", action }, false],
	["a text and details", { text: "No answer", details: ["Line busy"], action }, false],
])("places the action beside or below %s", (_, props, flows) => {
	render(<Banner type="warning" {...props} />);
	expect(Boolean(screen.queryByTestId("TSL-Banner-RNText"))).toBe(flows);
	expect(Boolean(screen.queryByText(/\|/))).toBe(flows);
	fireEvent.press(screen.getByRole("button", { name: /No answer.*Check again/ }));
	expect(action.onPress).toHaveBeenCalledTimes(1);
	action.onPress.mockClear();
});
