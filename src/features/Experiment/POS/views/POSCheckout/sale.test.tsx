import { render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { IntlProvider } from "react-intl";
import { TessalineContext, tessalineContextDefaultValues } from "@/tessaline";
import { PhoneField } from "../../../../../../scripts/jest/phoneField";
import { createSaleLines, findRowUpdates, getSaleAmount } from "./PaymentAmountForm/amountForm";
import { CurrencyAmountDisplay } from "./PaymentAmountForm/CurrencyAmountDisplay";
import { calculatePayment } from "./PaymentConfirmation/usePosPaymentCalculation";

const separators = { en: { decimal: ".", group: "," }, es: { decimal: ",", group: "." } };

test.each([
	["en", "12.5", "$12.50", 12.5],
	["en", "12345678.50", "$12,345,678.50", 12_345_678.5],
	["en", "45,50", "$45.50", 45.5],
	["es", "45,50", "$45,50", 45.5],
	["en", "0.999", "$0.99", 0.99],
	["en", ".5", "$0.50", 0.5],
	["en", "12<", "$1.00", 1],
	["en", "-5", "$5.00", 5],
	["en", ".", "$0.00", 0],
] as const)("in %s the keys %s make %s", (locale, keys, formattedAmount, amount) => {
	let currentAmount: number | undefined;
	function Sale() {
		const [typedAmount, setTypedAmount] = useState<number>();
		currentAmount = typedAmount;
		return <CurrencyAmountDisplay value={typedAmount} onChange={setTypedAmount} />;
	}
	render(
		<IntlProvider locale="en">
			<TessalineContext
				value={{
					...tessalineContextDefaultValues,
					locale,
					currencySymbol: "$",
					floatSeparators: separators[locale],
				}}
			>
				<Sale />
			</TessalineContext>
		</IntlProvider>,
	);
	const phone = new PhoneField(() => screen.getByLabelText("Payment amount"));
	// Typing replaces the whole amount, wherever the caret is.
	for (const caret of [undefined, 0, 3, 5]) {
		phone.focus();
		if (caret !== undefined) phone.tap(caret);
		for (const key of keys) phone.press(key);
		phone.catchUp();
		// The visible amount counts, even before the field loses focus.
		expect(currentAmount ?? 0).toBe(amount);
		phone.blur();
		expect(phone.text).toBe(formattedAmount);
	}
});

const createRow = (name: string, defaultUnitCost: string, selected = true) => ({
	id: name,
	name,
	customItem: false,
	defaultUnitCost,
	selected,
});

test("a remembered price follows the catalogue, and a typed one stays", () => {
	const rows = [
		{ ...createRow("Mowing", "45.00"), listPrice: "45.00" },
		{ ...createRow("Sod", "40"), listPrice: "45.00" },
		{ ...createRow("Hedge", "45"), listPrice: "45.00" },
	];
	const products = [
		{ id: "Mowing", name: "Mowing", defaultUnitCost: 50 },
		{ id: "Sod", name: "Sod", defaultUnitCost: 50 },
		{ id: "Hedge", name: "Hedge", defaultUnitCost: 45 },
	];
	expect(findRowUpdates(rows, products)).toEqual([
		{ index: 0, name: "Mowing", defaultUnitCost: "50.00", listPrice: "50.00" },
		{ index: 1, name: "Sod", defaultUnitCost: "40", listPrice: "50.00" },
	]);
});

test("the lines always add up to the amount", () => {
	const tickedServices = {
		productsAndServices: [
			createRow("Mowing", "0.10"),
			createRow("Mowing", "0.2"),
			createRow("Sod", "9", false),
		],
	};
	expect(getSaleAmount(tickedServices)).toBe(0.3);
	expect(
		createSaleLines(tickedServices, "Custom service").map(({ name, cost }) => [name, cost]),
	).toEqual([
		["Mowing", 0.1],
		["Mowing", 0.2],
	]);
	const servicesAndTypedAmount = { ...tickedServices, typedAmount: 12.49 };
	expect(getSaleAmount(servicesAndTypedAmount)).toBe(12.79);
	expect(createSaleLines(servicesAndTypedAmount, "Custom service")).toMatchObject([
		{ name: "Custom service", quantity: 1, unitPrice: 12.49, cost: 12.49, taxable: true },
		{ name: "Mowing", cost: 0.1 },
		{ name: "Mowing", cost: 0.2 },
	]);
});

test.each([
	[[19.99], 13, 22.59],
	[[1.25], 10, 1.38],
	[[12.5], 5, 13.13],
	[[10.05], 10, 11.06],
	[[20], undefined, 20],
	[[11.03, 40.63, 210.24], 5, 274.99],
])("%j and %s% of tax make %d", (costs, tax, total) => {
	const selectedTaxRate = tax === undefined ? undefined : { tax };
	const lineItems = costs.map((cost) => ({ cost }));
	expect(calculatePayment({ lineItems, selectedTaxRate }).total).toBe(total);
});
