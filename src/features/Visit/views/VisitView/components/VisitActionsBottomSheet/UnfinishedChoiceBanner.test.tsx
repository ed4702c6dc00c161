import { act, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { VisitActionUponComplete as Choice } from "@/graphql/enums";
import { outside } from "@/platform/outside";
import { NetInfoProvider } from "@/providers/NetInfo";
import { UnfinishedChoiceBanner } from "./UnfinishedChoiceBanner";

test("without a connection, a visit doesn't say that its invoice is being made", async () => {
	render(
		<IntlProvider locale="en">
			<NetInfoProvider>
				<UnfinishedChoiceBanner
					unfinishedChoice={{ choice: Choice.INVOICE_NOW, isInProgress: true }}
					onChoose={() => undefined}
				/>
			</NetInfoProvider>
		</IntlProvider>,
	);
	expect(screen.getByText("The invoice is being made.")).toBeTruthy();
	await act(() => outside.send("network", { isConnected: false }));
	expect(screen.getByText("“Invoice Now” isn't done yet.")).toBeTruthy();
});
