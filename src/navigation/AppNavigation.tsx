import { RootStackNavigation } from "./stacks/RootStackNavigation";

export function AppNavigation() {
	return <RootStackNavigation />;
}
