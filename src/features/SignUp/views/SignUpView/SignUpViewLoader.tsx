import { useRoute } from "@react-navigation/native";
import { NavigationHeader } from "@/components/NavigationHeader";
import { SentryProfiler } from "@/components/SentryProfiler";
import { AUTH0_SIGN_UP_ROUTE } from "@/navigation/routes";
import { Auth0SignUpView } from "../Auth0SignUpView";
import { SignUpView } from "./SignUpView";

/** The screen of both ways to sign up. */
export function SignUpViewLoader() {
	const { name: routeName } = useRoute();
	return (
		<SentryProfiler name="SignupView">
			<NavigationHeader showBriskoAiIcon={false} />
			{routeName === AUTH0_SIGN_UP_ROUTE ? <Auth0SignUpView /> : <SignUpView />}
		</SentryProfiler>
	);
}
