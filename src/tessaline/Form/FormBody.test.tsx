import { render, screen } from "@testing-library/react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Text } from "../Text";
import { FormBody } from "./FormBody";

it.each([true, false])(
	"ends above Android's three buttons, with a bar of its own: %s",
	(shouldRenderActionBar) => {
		render(
			<SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 48, left: 0 }}>
				<FormBody submit={jest.fn()} isFormSubmitting={false} {...{ shouldRenderActionBar }}>
					<Text>Pay</Text>
				</FormBody>
			</SafeAreaInsetsContext>,
		);
		// The last button's own padding is the rest.
		expect(screen.getByTestId("TSL-FormSafeArea")).toHaveStyle({ paddingBottom: 48 - 18 });
	},
);
