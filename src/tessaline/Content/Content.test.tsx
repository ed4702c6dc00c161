import { render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text } from "react-native";
import { Content } from "./Content";

let opened = 0;
function Field() {
	const [own] = useState(() => ++opened);
	return <Text testID="field">{own}</Text>;
}

it("keeps the elements below one that appears or disappears", () => {
	const form = (hasNotice: boolean) => (
		<Content>
			<Text>Title</Text>
			{hasNotice && <Text>Saved on this phone</Text>}
			<Field />
		</Content>
	);
	render(form(false));
	const { children } = screen.getByTestId("field").props;
	screen.rerender(form(true));
	expect(screen.getByTestId("field").props.children).toBe(children);
});
