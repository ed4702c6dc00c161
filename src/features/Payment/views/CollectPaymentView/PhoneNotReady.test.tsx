import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { useState } from "react";
import { IntlProvider } from "react-intl";
import { PhoneNotReady, type PhoneProblem } from "./PhoneNotReady";

it("shows the problem again when nothing has changed", async () => {
	const closed = jest.fn();
	const Seller = () => {
		const [problem, setProblem] = useState<PhoneProblem | undefined>("nfc");
		return problem ? (
			<PhoneNotReady
				key={problem}
				problem={problem}
				onOpenSettings={jest.fn()}
				onTryAgain={async () => setProblem("nfc")}
				onClose={() => {
					closed();
					setProblem(undefined);
				}}
			/>
		) : null;
	};
	render(
		<IntlProvider locale="en">
			<Seller />
		</IntlProvider>,
	);
	fireEvent.press(await screen.findByText("Try again"));
	await waitFor(() => expect(closed).toHaveBeenCalled());
	expect(await screen.findByText("Try again")).toBeTruthy();
});
