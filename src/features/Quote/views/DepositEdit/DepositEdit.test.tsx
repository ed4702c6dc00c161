/** @jest-environment ./service/testEnvironment.js */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { showScreen } from "../../../../../scripts/jest/showScreen";
import { standIn } from "../../../../../scripts/jest/standIn";
import { idOf } from "../../../../../service/core/records";

const service = standIn();

/** Screen readers get the error from the field itself. */
const hidden = { includeHiddenElements: true };
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

it("checks each type of deposit against its own limits, and saves cents", async () => {
	const quoteId = idOf("Quote", 42);
	const deposit = async () => (await service.control("records", { id: quoteId })).deposit;
	const before = await deposit();
	showScreen(() => require(".").DepositEdit, { params: { quoteId } });
	const type = (rate: string) =>
		fireEvent.changeText(screen.getByLabelText("Required deposit"), rate);
	await screen.findByLabelText("Required deposit");

	const range = "Please enter a percentage amount between 0 and 100";
	type("100.5");
	await press("Save Deposit");
	expect(await screen.findByText(range, hidden)).toBeTruthy();
	await press("Fixed");
	await waitFor(() => expect(screen.queryByText(range, hidden)).toBeNull());
	type("420");
	await press("Save Deposit");
	expect(
		await screen.findByText(/less than or equal to the quote total \(\$419.76\)/, hidden),
	).toBeTruthy();
	expect(await deposit()).toEqual(before);

	type("12.3456");
	await press("Save Deposit");
	await waitFor(async () => expect(await deposit()).toEqual({ rate: 12.35, type: "Unit" }));
});
