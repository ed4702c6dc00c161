import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { useBuildDarkBriskoLogoHeaderOptions } from "@/components/NavigationHeader";
import type { RouteParams } from "@/navigation/routes";
import { WelcomePrompt } from "./WelcomePrompt";

type Route = RouteProp<{ Screen: RouteParams["WelcomePrompt"] }>;

export function WelcomePromptLoader() {
	const { name } = useRoute<Route>().params ?? {};
	const navigation = useNavigation();
	const headerOptions = useBuildDarkBriskoLogoHeaderOptions();
	useLayoutEffect(() => navigation.setOptions(headerOptions), [navigation, headerOptions]);
	return name ? <WelcomePrompt name={name} /> : null;
}
