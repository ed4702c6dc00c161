import { NavigationHeader } from "@/components/NavigationHeader";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { LoginView } from "./LoginView";

export function LoginViewLoader() {
	useHardwareBackButton();
	return (
		<>
			<NavigationHeader withLogoHeader />
			<LoginView />
		</>
	);
}
