import { render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { DiscountCard } from "./DiscountCard";

it.each([
	["Percent", 10, 20, 200, "Discount (10.00%)", "-$20.00"],
	["Unit", 25, 25, 200, "Discount (12.50%)", "-$25.00"],
	["Unit", 25, 25, 0, "Discount", "-$25.00"],
	["Percent", 0, 0, 200, "Discount", "$0.00"],
	[undefined, 0, 0, 200, "Discount", "$0.00"],
] as const)(
	"a discount of type %s and rate %p",
	(type, discountRate, discountAmount, subtotal, label, amount) => {
		const discount = type && {
			discountAmount,
			discountOptions: { discountRate, discountType: type },
		};
		render(
			<IntlProvider locale="en">
				<DiscountCard discount={discount} subtotal={subtotal} />
			</IntlProvider>,
		);
		expect(screen.getByText(label)).toBeTruthy();
		expect(screen.getByText(amount)).toBeTruthy();
	},
);
