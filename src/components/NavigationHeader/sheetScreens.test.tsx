import { NavigationContainer, type ParamListBase } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { StyleSheet } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { CLIENT_SEARCH_ROUTE, JOB_CREATE_ROUTE, MAIN_TABS_ROUTE } from "@/navigation/routes";
import { Text, WindowInsetsContext } from "@/tessaline";
import { headerIdOf, SheetScreen, standardHeader } from ".";

const Stack = createNativeStackNavigator<ParamListBase>();
const Screen = () => <Text>{`${useSafeAreaInsets().top} points above`}</Text>;

test.each([
	{ open: [MAIN_TABS_ROUTE, CLIENT_SEARCH_ROUTE], room: 59, beside: 0 },
	{ open: [MAIN_TABS_ROUTE, JOB_CREATE_ROUTE], room: 0, beside: 47 },
	{ open: [MAIN_TABS_ROUTE, JOB_CREATE_ROUTE, CLIENT_SEARCH_ROUTE], room: 0, beside: 47 },
])(
	"on an iPhone the last of $open leaves $room points to the clock, and $beside to the notch at its side",
	({ open, room, beside }) => {
		const routes = open.map((name) => ({ name, key: name }));
		render(
			<IntlProvider locale="en">
				<WindowInsetsContext value={{ top: 0, right: 47, bottom: 21, left: 47 }}>
					<SafeAreaInsetsContext value={{ top: 59, right: 0, bottom: 34, left: 0 }}>
						<NavigationContainer initialState={{ index: routes.length - 1, routes }}>
							<Stack.Navigator
								screenOptions={standardHeader}
								screenLayout={({ navigation, route, children }) => (
									<SheetScreen stack={navigation} routeKey={route.key}>
										{children}
									</SheetScreen>
								)}
							>
								{open.map((name) => (
									<Stack.Screen key={name} name={name} component={Screen} />
								))}
							</Stack.Navigator>
						</NavigationContainer>
					</SafeAreaInsetsContext>
				</WindowInsetsContext>
			</IntlProvider>,
		);
		expect(screen.getByText(`${room} points above`)).toBeTruthy();
		const header = screen.UNSAFE_getAllByProps({
			nativeID: headerIdOf(routes.at(-1)?.key ?? ""),
		})[0];
		expect(StyleSheet.flatten(header?.props.style)).toMatchObject({
			paddingTop: room,
			paddingLeft: beside,
		});
	},
);
