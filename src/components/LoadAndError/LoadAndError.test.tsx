import { ServerError } from "@apollo/client/errors";
import { act, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { type NetworkState, net } from "@/platform/net";
import { NetInfoProvider } from "@/providers/NetInfo";
import { NoAccessToken } from "@/utils/service";
import { LoadAndError, type ViewError } from ".";

let report: (isConnected: boolean) => void;
beforeEach(() => {
	jest.spyOn(net, "listen").mockImplementation((listener) => {
		report = (isConnected) => act(() => listener({ isConnected, type: "wifi" } as NetworkState));
		return () => undefined;
	});
});

const view = (error: ViewError) => (
	<IntlProvider locale="en">
		<NetInfoProvider>
			<LoadAndError error={error} />
		</NetInfoProvider>
	</IntlProvider>
);
const noAnswer = () => new TypeError("Failed to fetch");
const cannotConnect = "Couldn't connect to the server";

test.each<[ViewError, string]>([
	[true, "Something went wrong. Please try again later."],
	[{ message: "" }, "Something went wrong. Please try again later."],
	[{ message: "That quote is archived" }, "That quote is archived"],
	[noAnswer(), cannotConnect],
	[new ServerError("refused", { response: new Response(), bodyText: "" }), cannotConnect],
	[new NoAccessToken(), cannotConnect],
])("of %p it says: %s", (error, text) => {
	render(view(error));
	expect(screen.getByText(text)).toBeTruthy();
});

test("a failure from the time without a network isn't repeated after it, a new one is", () => {
	const { rerender } = render(view(undefined));
	report(false);
	const failure = noAnswer();
	rerender(view(failure));
	expect(screen.getByText(cannotConnect)).toBeTruthy();
	report(true);
	expect(screen.queryByText(cannotConnect)).toBeNull();
	rerender(view(noAnswer()));
	expect(screen.getByText(cannotConnect)).toBeTruthy();
});
