import { render, screen } from "@testing-library/react-native";
import { useLayoutEffect } from "react";
import { Text } from "react-native";
import { OneWindow } from "./OneWindow";

/** As the way to other screens does: each window sets it, and takes it back when it goes. */
let shared: string | undefined;
function App({ name }: { name: string }) {
	useLayoutEffect(() => {
		shared = name;
		return () => {
			shared = undefined;
		};
	}, [name]);
	return <Text>{name}</Text>;
}
const open = (name: string) =>
	render(
		<OneWindow>
			<App name={name} />
		</OneWindow>,
	);

test("a window that Android draws anew keeps what it shares with the old one, which goes after it has come", () => {
	const old = open("old");
	expect(shared).toBe("old");
	open("new");
	expect(screen.queryByText("new")).toBeNull();
	old.unmount();
	screen.getByText("new");
	expect(shared).toBe("new");
});
