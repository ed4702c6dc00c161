import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { MoneyWebView } from "./MoneyWebView";

test("a page that doesn't load can be tried again, and says so to the screen around it", async () => {
	const responses = [new Response(null, { status: 503 }), new Response("A page")];
	jest.spyOn(globalThis, "fetch").mockImplementation(async () => responses.shift() as Response);
	const onBroken = jest.fn();
	render(
		<IntlProvider locale="en">
			<MoneyWebView url="https://processor.example/start" onBroken={onBroken} />
		</IntlProvider>,
	);
	const retry = await screen.findByText("Try again");
	expect(onBroken).toHaveBeenLastCalledWith(true);
	await act(async () => fireEvent.press(retry));
	expect(screen.queryByText("Try again")).toBeNull();
	expect(onBroken).toHaveBeenLastCalledWith(false);
});
