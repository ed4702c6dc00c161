import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { useBuildDarkBriskoLogoHeaderOptions } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { WelcomePrompt } from "./WelcomePrompt";

export function WelcomePromptLoader() {
	const { name } = useParams("WelcomePrompt");
	const navigation = useNavigation();
	const headerOptions = useBuildDarkBriskoLogoHeaderOptions();
	useLayoutEffect(() => navigation.setOptions(headerOptions), [navigation, headerOptions]);
	return name ? <WelcomePrompt name={name} /> : null;
}
