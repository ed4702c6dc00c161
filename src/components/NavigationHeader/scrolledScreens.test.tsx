import { fireEvent, render, screen } from "@testing-library/react-native";
import { ScrollView } from "react-native";
import { Text, useReportScrolled } from "@/tessaline";
import { ScrolledScreen, useIsScrolled } from "./scrolledScreens";

test("a header knows whether its screen's content has scrolled below it, until the screen is gone", () => {
	const draw = jest.fn();
	const Header = ({ of }: { of: string }) => <Text>{`${of} ${useIsScrolled(of)}`}</Text>;
	const Content = () => {
		draw();
		return <ScrollView testID="content" {...useReportScrolled()} />;
	};
	const tree = (content?: React.ReactNode) => (
		<>
			<Header of="client" />
			<Header of="visit" />
			<ScrolledScreen routeKey="client">{content}</ScrolledScreen>
		</>
	);
	render(tree(<Content />));
	const scrollTo = (y: number) =>
		fireEvent.scroll(screen.getByTestId("content"), { nativeEvent: { contentOffset: { y } } });

	scrollTo(12);
	scrollTo(40);
	expect(screen.getByText("client true")).toBeTruthy();
	expect(screen.getByText("visit false")).toBeTruthy();
	scrollTo(0);
	expect(screen.getByText("client false")).toBeTruthy();
	expect(draw).toHaveBeenCalledTimes(1);

	scrollTo(12);
	screen.rerender(tree());
	expect(screen.getByText("client false")).toBeTruthy();
});
