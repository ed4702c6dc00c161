import { render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { View } from "react-native";
import { ActionItem } from "@/tessaline";
import { TitledDetail } from "./TitledDetail";

test.each([
	["a row that is pressed as a whole", () => undefined, 0],
	["any other row", undefined, 1],
])("is an element of its own for screen readers, except in a button: %s", (_, onPress, count) => {
	render(
		<IntlProvider locale="en">
			<ActionItem onPress={onPress}>
				<TitledDetail title="Team member" displayText="Luis" />
			</ActionItem>
		</IntlProvider>,
	);
	const elements = screen
		.UNSAFE_getAllByType(View)
		.filter(({ props }) => props.accessible && props.role !== "button" && !props.onClick);
	expect(elements).toHaveLength(count);
});
