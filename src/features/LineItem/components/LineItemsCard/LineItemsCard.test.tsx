import { fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { AuthorizationContext } from "@/providers/Authorization";
import { LineItemsCard } from "./LineItemsCard";

const lawn = { id: "1", name: "Lawn", quantity: 2.5, unitPrice: 0, cost: 0, taxable: true };
const shown = () => screen.queryAllByText(/./).map((text) => text.props.children);

const show = (props: Parameters<typeof LineItemsCard>[0], canViewPricing = true) =>
	render(
		<IntlProvider locale="en">
			<AuthorizationContext value={{ can: () => canViewPricing }}>
				<LineItemsCard {...props} />
			</AuthorizationContext>
		</IntlProvider>,
	);

it.each([
	["a price of nothing", {}, ["Lawn", "2.5 × $0.00", "$0.00"]],
	["no price", { unitPrice: null, cost: null }, ["Lawn", "× 2.5", undefined]],
	["a heading", { textOnly: true, taxable: false }, ["Lawn", "Non-taxable"]],
	[
		"a choice of the client's",
		{ optional: true, recommended: true, textOnly: true },
		["Lawn", "Recommended"],
	],
])("a line with %s", (_what, fields, texts) => {
	show({ lineItems: [{ ...lawn, ...fields }] });
	expect(shown()).toEqual(["Line items", ...texts]);
});

it("shows what of a line an instalment bills", () => {
	const progressScheduleData = { hasProgressSchedule: true };
	show({ lineItems: [{ ...lawn, cost: 250, originalCost: 1000 }], progressScheduleData });
	expect(shown().slice(2)).toEqual(["Item total: $1,000.00", "Due this invoice", "$250.00"]);
});

it("shows no prices and allows no edits without the right to see prices", () => {
	const edit = jest.fn();
	const props = {
		lineItems: [lawn],
		subtotal: 0,
		handleOnAddLineItemPress: edit,
		handleOnEditLineItemPress: edit,
	};
	show(props);
	fireEvent.press(screen.getByText("Lawn"));
	expect(edit).toHaveBeenCalledTimes(1);
	expect(screen.getByText("Subtotal")).toBeTruthy();
	screen.unmount();

	show(props, false);
	fireEvent.press(screen.getByText("Lawn"));
	fireEvent.press(screen.getByText("Line items"));
	expect(edit).toHaveBeenCalledTimes(1);
	expect(shown()).toEqual(["Line items", "Lawn", "× 2.5"]);
});
