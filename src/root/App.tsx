import { DefaultTheme, NavigationContainer } from "@react-navigation/native";
import { AppNavigation } from "@/navigation";
import { navigationRef } from "@/navigation/routes";
import { DevMenu } from "./DevMenu";

export function App() {
	return (
		<>
			<NavigationContainer ref={navigationRef} theme={DefaultTheme}>
				<AppNavigation />
			</NavigationContainer>
			<DevMenu />
		</>
	);
}
